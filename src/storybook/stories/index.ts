import './base';
import './partial';
import './kit';

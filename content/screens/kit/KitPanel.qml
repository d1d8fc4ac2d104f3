// A panel, for example behind a list: a violet frame with cream paper inside.
import Larkspire

Picture {
    picture: "Kit/Panel"
}

// The violet frame with cream paper inside. Content keeps 30 pixels from its edge.
import Larkspire

Picture {
    picture: "Kit/Panel"
}

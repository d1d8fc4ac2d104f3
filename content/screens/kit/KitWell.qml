// A sunken area on a panel, for example for a list.
import Larkspire

Picture {
    picture: "Kit/Well"
}

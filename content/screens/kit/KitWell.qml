// The sunken ground of lists and rewards.
import Larkspire

Picture {
    picture: "Kit/Well"
}

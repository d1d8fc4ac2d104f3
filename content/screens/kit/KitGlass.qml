// A dark, translucent background, for example for texts over the fight.
import Larkspire

Picture {
    picture: "Kit/Glass"
}

// Dark glass for everything that lies over the battle.
import Larkspire

Picture {
    picture: "Kit/Glass"
}

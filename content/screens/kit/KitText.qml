// Dark text for the cream background of panels, in the font for longer texts.
import Larkspire

Label {
    body: true
    color: "#4a3566"
    size: 32
}

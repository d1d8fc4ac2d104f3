// Longer text on the cream of a panel.
import Larkspire

Label {
    body: true
    color: "#4a3566"
    size: 32
}

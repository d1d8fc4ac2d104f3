// The background of a row or group on a panel: gold if `chosen`, otherwise grey if `off`, as for claimed rewards.
import Larkspire

Picture {
    property bool chosen: false
    property bool off: false
    picture: chosen ? "Kit/Card_Chosen" : off ? "Kit/Card_Off" : "Kit/Card"
}

// A row or group on a panel; chosen ones glow, used-up ones turn grey.
import Larkspire

Picture {
    property bool chosen: false
    property bool off: false
    picture: chosen ? "Kit/Card_Chosen" : off ? "Kit/Card_Off" : "Kit/Card"
}

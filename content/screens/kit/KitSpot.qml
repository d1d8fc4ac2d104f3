// The quiet dot on what could be trained, merged or visited. What is given away has a KitBadge.
import QtQuick
import Larkspire

Picture {
    width: 24
    height: 24
    picture: "Kit/Spot"
}

import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { colour: "#99281a5c" }
    KitGlass {
        objectName: "Window_Loading"
        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height * .62  // below the tip on the black wall
        width: Math.max(420, message.implicitWidth + 90)
        height: 290

        Picture {
            objectName: "Set_Loading_Icon"
            anchors.horizontalCenter: parent.horizontalCenter
            y: 40
            width: 130
            height: 130
            picture: "Kit/Spinner"
        }
        Label {
            id: message
            objectName: "Set_Loading_Text"
            sample: "Confirming your purchase ..."
            anchors.horizontalCenter: parent.horizontalCenter
            y: 196
            size: 36
        }
    }
}

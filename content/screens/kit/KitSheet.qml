// The frame of the menu screens: a sheet over the lower part of the screen, while the fight stays visible above. `tabs`
// are on its upper edge and `footer` is at its lower end, near the thumb. Above the footer, the contents fade out, so
// that players see that a list continues.
import QtQuick
import Larkspire

Item {
    id: sheet

    property real edge: 596
    property real footerHeight: 0
    property alias titleName: title.labelName
    property alias titleSample: title.sample
    property alias guideName: guide.objectName
    property alias closeName: close.objectName
    property alias tabs: tabs.data
    property alias footer: footer.data
    default property alias content: content.data

    width: 1080
    height: parent ? parent.height : 1920

    readonly property real coversFrom: ground.y + .4 * ground.height  // y below which the ground is opaque

    onVisibleChanged: if (visible) rising.restart()

    Item { objectName: "Get_Strip"; width: 1080; height: sheet.edge }  // the visible part of the fight

    // Taps don't reach the game behind, except the hero's card and the currencies at the top.
    ButtonArea { y: 150; width: 1080; height: parent.height - y }
    ButtonArea { x: 540; y: 84; width: 540; height: 66 }

    // The dark ground of the sheet. It begins above the sheet's edge with a gradient, so that the fight fades out
    // instead of being cut off.
    Rectangle {
        id: ground
        y: sheet.edge - 140
        width: 1080
        height: parent.height - y
        gradient: Gradient {
            GradientStop { position: 0; color: "#001d1440" }
            GradientStop { position: .1; color: "#d01d1440" }
            GradientStop { position: .4; color: "#1d1440" }
        }
    }
    Item {
        width: 1080
        height: parent.height
        transform: Translate { id: lift }
        NumberAnimation { id: rising; target: lift; property: "y"; from: 120; to: 0; duration: 220; easing.type: Easing.OutBack }

        KitRibbon { id: title; visible: text !== "" || labelName !== ""; x: 16; y: sheet.edge - 108; size: 42; widest: 640 }
        KitButton { id: guide; visible: objectName !== ""; x: 866; y: sheet.edge - 100; width: 84; height: 88; colour: "Blue"; text: "?" }
        KitCloseButton { id: close; visible: objectName !== ""; x: 966; y: sheet.edge - 106 }
        Row { id: tabs; x: 30; y: sheet.edge; spacing: 5 }
        KitPanel {
            x: 12
            y: sheet.edge + (tabs.children.length > 0 ? tabs.height - 8 : 0)
            width: 1056
            height: sheet.height - y - 196

            Item {
                id: content
                x: 34
                y: 30
                width: parent.width - 68
                height: parent.height - 56 - sheet.footerHeight
            }
            Rectangle {
                visible: sheet.footerHeight > 0
                x: 20
                y: footer.y - 74
                width: parent.width - 40
                height: 74
                gradient: Gradient {
                    GradientStop { position: 0; color: "#00f8ebd8" }
                    GradientStop { position: .8; color: "#f8ebd8" }
                }
            }
            Item { id: footer; x: 28; y: parent.height - sheet.footerHeight - 26; width: parent.width - 56; height: sheet.footerHeight }
        }
    }
}

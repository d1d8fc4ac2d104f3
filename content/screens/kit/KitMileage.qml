// The mileage that the player gets with a purchase.
import QtQuick
import Larkspire

Item {
    property alias amountName: amount.objectName

    width: amount.x + amount.implicitWidth
    height: 44

    Picture { width: 44; height: 44; picture: "Items/Item_Mileage" }
    Label { id: amount; sample: "+590"; x: 46; height: 44; align: Qt.AlignLeft | Qt.AlignVCenter; size: 28; color: "#f0dcff" }
}

import QtQuick
import Larkspire

Item {
    width: 306
    height: 200

    Picture { objectName: "Set_Icon"; picture: "Items/Item_Pet_Enchant"; x: 63; y: 10; width: 180; height: 180 }
}

import QtQuick
import Larkspire

Item {
    width: 984
    height: 112

    KitVisibleOnly {
        KitLadderRow {
            placeName: "Set_Ranking"
            placeSample: "4"
            nameName: "Set_Nickname"
            nameSample: "Moss & Sons"
            scoreName: "Set_Point"
            scoreSample: "9-31"
        }
    }
}

import QtQuick
import Larkspire

Item {
    width: 984
    height: 112

    KitLadderRow {
        placeName: "Set_Rank"
        placeSample: "4"
        nameName: "Set_Nickname"
        nameSample: "Moss & Sons"
        scoreName: "Set_Damage"
        scoreSample: "842.6M"
    }
}

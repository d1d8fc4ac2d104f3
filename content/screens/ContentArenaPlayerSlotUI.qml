import QtQuick
import Larkspire

Item {
    width: 976
    height: 112

    KitVisibleOnly {
        KitLadderRow {
            width: 976
            placeName: "Set_Ranking_Text"
            placeSample: "4"
            faceName: "Set_Profile_Image"
            nameName: "Set_Player_Nickname"
            nameSample: "Moss & Sons"
            scoreName: "Set_Player_Battle_Point"
            scoreSample: "640"
        }
    }
}

import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall {}
    KitPopup {
        width: 940
        height: 790
        titleName: "Set_Title"
        titleSample: "Before you play"

        Term {
            box: "Use_Agree_Button"; mark: "Set_Checkmark_Use"
            words: "Set_Use_Agree"; sample: "Terms of service (required)"
            page: "Use_Term_Show_Button"; pageWords: "Set_Use_View_Link"
        }
        Term {
            y: 156
            box: "Private_Agree_Button"; mark: "Set_Checkmark_Private"
            words: "Set_Private_Agree"; sample: "Privacy policy (required)"
            page: "Private_Temr_Show_Button"; pageWords: "Set_Private_View_Link"
        }
        Term {
            y: 312
            box: "Push_Agree_Button"; mark: "Set_Checkmark_Push"
            words: "Set_Push_Agree"; sample: "News and gifts by notification (optional)"
        }
        KitButton {
            objectName: "Accept_Button"
            labelName: "Set_Accept_Button"
            sample: "Agree and play"
            colour: "Yellow"
            anchors.horizontalCenter: parent.horizontalCenter
            y: parent.height - height - 8
            width: 520
            height: 124
            size: 44
        }
    }

    // One of the terms with its check box, and a button if there is a page to read.
    component Term: KitCard {
        id: term
        property string box
        property string mark
        property string words
        property string sample
        property string page
        property string pageWords

        width: parent.width
        height: 138

        ButtonArea {
            objectName: term.box
            width: parent.width - (term.page === "" ? 0 : 210)
            height: parent.height

            Picture { x: 26; y: 31; width: 76; height: 76; picture: "Kit/Well" }
            Picture { objectName: term.mark; x: 24; y: 23; width: 88; height: 88; picture: "Menu/Check" }
            KitText {
                objectName: term.words
                sample: term.sample
                x: 126
                width: parent.width - 140
                height: parent.height
                align: Qt.AlignLeft | Qt.AlignVCenter
                wrap: true
                shrink: true
                size: 34
            }
        }
        KitButton {
            objectName: term.page
            labelName: term.pageWords
            visible: term.page !== ""
            sample: "Read"
            colour: "Blue"
            x: parent.width - width - 22
            y: 22
            width: 180
            height: 96
            size: 32
        }
    }
}

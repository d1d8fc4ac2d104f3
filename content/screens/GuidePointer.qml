import QtQuick
import Larkspire

// A pointing hand. Its position is the tip of the finger. Near the right and lower edges the hand is mirrored, to stay
// on the screen.
Item {
    id: pointer

    transform: Scale { id: side }

    Picture {
        x: -20
        width: 130
        height: 130
        picture: "Kit/Hand"
        // Checked whenever the sway changes `y`. A binding wouldn't work: the game moves the pointer by a transform,
        // which bindings don't notice.
        onYChanged: {
            const tip = pointer.mapToItem(pointer.parent, 0, 0);
            side.xScale = tip.x > 970 ? -1 : 1;
            side.yScale = tip.y > pointer.parent.height - 160 ? -1 : 1;
        }

        KitSway on y { running: pointer.visible; from: 0; to: 24; time: 300 }
    }
}

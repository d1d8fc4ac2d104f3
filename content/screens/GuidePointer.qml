import QtQuick
import Larkspire

// The tip of its finger is its place. Near the right and lower edge the hand comes from the other side.
Item {
    id: pointer

    transform: Scale { id: side }

    Picture {
        x: -20
        width: 130
        height: 130
        picture: "Kit/Hand"
        // The game moves the pointer by a transform, which no binding hears of.
        onYChanged: {
            const tip = pointer.mapToItem(pointer.parent, 0, 0);
            side.xScale = tip.x > 970 ? -1 : 1;
            side.yScale = tip.y > pointer.parent.height - 160 ? -1 : 1;
        }

        KitSway on y { running: pointer.visible; from: 0; to: 24; time: 300 }
    }
}

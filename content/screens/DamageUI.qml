// Empty, because damage numbers are painted together with the world.
import QtQuick

Item {}

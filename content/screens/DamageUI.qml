// The numbers themselves belong to the world.
import QtQuick

Item {}

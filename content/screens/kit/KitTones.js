// One colour scheme for each grade, the same on every screen: 1 common to 7 divine. Pieces read the grade from the
// number at the end of their ground's picture ("Kit/Stage_5"), so that the code sets one picture and the light follows.
.pragma library

const glows = ["White", "Green", "Blue", "Violet", "Gold", "Red", "Blue"];
const circles = ["Blue", "Blue", "Blue", "Violet", "Gold", "Gold", "Gold"];

function gradeOf(picture) {
    return Math.min(7, Math.max(1, parseInt(picture.slice(-1)) || 1));
}
function glowOf(picture) {
    return "Effect/Glow/" + glows[gradeOf(picture) - 1];
}
function circleOf(picture) {
    return "Effect/Circle/" + circles[gradeOf(picture) - 1];
}

// The colours of the light behind an item, by grade from 1 to 7. The grade is the number at the end of a picture's name
// ("Kit/Stage_5"), so the code sets only that picture and the light follows.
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

// A word on the colour of its grade: "Midfielder", "Shooting - 74".
Tag {
    property string name
    property int rating
    property bool withRating: false

    text: withRating ? name + " · " + rating : name
    fill: Theme.gradeFill(rating)
    tone: Theme.gradeMark(rating)
}

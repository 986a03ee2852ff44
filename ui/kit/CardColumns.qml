import QtQuick
import QtQuick.Layouts
import kit

// What a page holds, below each other. With room for two columns each card goes to the shorter one, and takes with it the
// tabs above it; a title keeps all its cards. What stands above the first card has the whole width, and so has a grid.
// A ground that shall be as large as the window allows leads: it has the first column alone.
// Understands the fills, margins, alignment and minimum height of Layout.
PlacingItem {
    id: columns

    property real available // the width there is
    property bool isBounded: false // lists share the height it is given, else it is as high as it needs
    property bool hasTwo: false
    property real lead: 0 // the wish for the first column's width, where the raised card leads
    readonly property int spacing: Theme.s4

    function isCard(item: Item): bool {
        return (item as Card || item as ListCard || item as Pitch) !== null || (item as Ground)?.raised === true;
    }

    // Where what belongs to an item ends
    function endOfGroup(items: var, from: int): int {
        const isTitle = item => (item as SectionTitle) !== null;
        const last = items.findIndex((item, index) => index > from && (isTitle(items[from]) ? isTitle(item) : isCard(items[index - 1])));
        return last < 0 ? items.length : last;
    }

    function setWidth(item: Item, columnWidth: real) {
        const room = columnWidth - item.Layout.leftMargin - item.Layout.rightMargin;
        const fills = item.Layout.fillWidth || item as ColumnLayout || item as RowLayout || item as GridLayout;
        item.width = fills ? room : Math.min(item.implicitWidth, room);
    }

    // Places items from a point downwards and returns where the next one would stand.
    function stack(items: var, x: real, y: real, columnWidth: real): real {
        const grows = item => isBounded && item.Layout.fillHeight;
        const needed = item => Math.max(grows(item) ? 0 : Math.ceil(item.implicitHeight), item.Layout.minimumHeight);
        const around = item => item.Layout.topMargin + item.Layout.bottomMargin + spacing;
        const rest = height + spacing - items.reduce((sum, item) => sum + needed(item) + around(item), y);
        const share = Math.max(0, rest) / items.filter(grows).length;
        for (const item of items) {
            item.x = x + (item.Layout.alignment & Qt.AlignHCenter ? Math.round((columnWidth - item.width) / 2) : item.Layout.leftMargin);
            item.y = y + item.Layout.topMargin;
            item.height = needed(item) + (grows(item) ? share : 0);
            y += item.height + around(item);
        }
        return y;
    }

    onAvailableChanged: placeSoon()
    onIsBoundedChanged: placeSoon()
    onLeadChanged: placeSoon()
    onPlacing: {
        if (!visible) // nor is anything in it
            return;
        const items = Array.from(children).filter(item => item.visible && !(item as Repeater));
        const cards = items.filter(isCard);
        const hasGrid = items.some(item => item as GridLayout);
        hasTwo = Theme.hasTwoColumns(available) && (cards.length > 1 || hasGrid);
        const leads = hasTwo && lead > 0;
        width = leads && lead > Theme.column(available) ? available - 2 * Theme.s4 : hasTwo ? Theme.twoColumns(available) : Theme.column(available);

        const half = hasTwo ? (width - spacing) / 2 : width;
        const firstWidth = leads ? Math.max(half, Math.min(lead, width - spacing - Theme.scaled(380))) : half;
        const widths = [firstWidth, hasTwo ? width - spacing - firstWidth : width];
        let first = hasTwo && cards.length > 0 ? items.indexOf(cards.find(card => card.raised) ?? cards[0]) : items.length;
        if (!leads && items[first - 1] as SectionTitle) // stands in the column of its cards
            --first;
        items.forEach((item, index) => setWidth(item, index < first ? width : widths[leads && index > first ? 1 : 0]));

        const top = stack(items.slice(0, first), 0, 0, width);
        const ends = [top, top];
        for (let from = first, to; from < items.length; from = to) {
            to = endOfGroup(items, from);
            const side = leads ? (from > first ? 1 : 0) : ends[1] < ends[0] ? 1 : 0;
            const isOnHead = ends[side] === top && side === 1 && items[first].raised && items[from] as SectionTitle; // no text reads there
            ends[side] = stack(items.slice(from, to), side * (firstWidth + spacing), ends[side] + (isOnHead ? Theme.s8 + Theme.s2 : 0), widths[side]);
        }
        implicitHeight = Math.max(0, Math.max(...ends) - spacing);
    }
}

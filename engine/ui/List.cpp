/*
 * Places the items of a list and gives rows to those in view. `State::places` has an entry for
 * each item, with its rectangle and, while it is visible, a pointer to its row. `layOut` computes
 * the rectangles, and `moved` compares them with the visible part, puts rows that left it into
 * `spare`, and gets rows for the others from `rowFor`. The derived class makes rows and fills them
 * through `makeRow` and `showItem`.
 */
#include "engine/ui/List.h"

#include "engine/ui/Theme.h"

#include <algorithm>

void ListRow::usePlainLook() {
    // A look that has an `up` skin is left as it is.
    if (look().up) return;
    look().up = plainSkin(0x262d36);
    look().down = plainSkin(0x34506f);
    look().selected = plainSkin(0x3d6ea8);
    look().padding = Padding::sides(metrics::smallGutter, metrics::gutter);
    look().gap = metrics::smallGutter;
    look().alignAcross = Align::start;
    leastSize({metrics::control, metrics::control});
}

struct ListBase::State {
    Layout layout;
    std::string rowStyle;
    Size rowSize;
    int selected = -1;
    std::vector<Arranged> places;  // the places of all items; `node` is the item's row, while it is visible
    Size whole;
    std::vector<std::unique_ptr<Node>> spare;  // rows that are free for other items

    ListRow* row(int index) const { return static_cast<ListRow*>(places[std::size_t(index)].node); }

    // `place.node` doesn't own the row. `take` hands over the ownership, and `spare` holds it
    // until `rowFor` adds the row to the content again.
    void release(Arranged& place) {
        if (place.node) spare.push_back(place.node->take());
        place.node = nullptr;
    }
};

ListBase::ListBase(Layout layout) : state(std::make_unique<State>()) {
    state->layout = std::move(layout);
    content().layout(Anchors{});
}

ListBase::~ListBase() = default;

void ListBase::layout(Layout layout) { state->layout = std::move(layout), askLayOut(); }
// Read only when a row is made, so rows that exist keep their style.
void ListBase::rowStyle(std::string name) { state->rowStyle = std::move(name); }
void ListBase::rowSize(Size size) { state->rowSize = size, askLayOut(); }
int ListBase::count() const { return int(state->places.size()); }
int ListBase::selectedIndex() const { return state->selected; }
ListRow* ListBase::row(int index) const { return index >= 0 && index < count() ? state->row(index) : nullptr; }

void ListBase::reveal(int index) {
    const Rect& place = state->places[std::size_t(index)].place;
    position(axis() == Axis::across ? place.x : place.y);
}

void ListBase::itemsChanged(int items) {
    // Rows of surplus items must be released before their places go, or nothing would point to
    // them while they stay in the content.
    while (count() > items) {
        state->release(state->places.back());
        state->places.pop_back();
    }
    state->places.resize(std::size_t(items));
    for (int i = 0; i < items; ++i) itemReplaced(i);
    position(0);
    layOut();
    // Comes last, so that listeners find the new items laid out. No signal is sent if nothing was
    // selected.
    selectIndex(-1);
}

// An item without a row needs nothing here: `rowFor` shows it when it comes into view.
void ListBase::itemReplaced(int index) {
    if (ListRow* shown = row(index)) showItem(*shown, index);
}

void ListBase::selectIndex(int index) {
    if (index == state->selected) return;
    // Stored before the signal, since a listener may select again.
    state->selected = index;
    for (int i = 0; i < count(); ++i)
        if (ListRow* shown = row(i)) shown->selected(i == index);
    selectionChanged();
}

ListRow& ListBase::rowFor(int index) {
    Arranged& place = state->places[std::size_t(index)];
    if (place.node) return *state->row(index);
    if (state->spare.empty()) {
        auto made = makeRow();
        ListRow& row = *made;
        if (!state->rowStyle.empty()) row.addStyleName(state->rowStyle);
        row.tapped.connect(row.scope(), [this, &row] {
            // The row serves different items in turn, so its index is looked up at the time of the
            // tap. A row that is in `spare` has no index, and its tap is dropped.
            const auto found = std::ranges::find(state->places, &row, &Arranged::node);
            if (found != state->places.end()) tappedAt(int(found - state->places.begin()));
        });
        state->spare.push_back(std::move(made));
    }
    auto& row = static_cast<ListRow&>(*state->spare.back());
    place.node = &content().add(std::move(state->spare.back()));
    state->spare.pop_back();
    row.validate();
    // The row gets its size before `show`, which may place parts by the size.
    if (!place.place.empty()) row.size(place.place.width, place.place.height);
    showItem(row, index);
    // A reused row may still look selected from its last item.
    row.selected(index == state->selected);
    return row;
}

Size ListBase::contentSize() const { return state->whole; }

void ListBase::layOut() {
    Size size = state->rowSize;
    // Without a set size, the first item gets a row to measure, even if it is out of view.
    if (size == Size{} && count() > 0) {
        ListRow& first = rowFor(0);
        first.autoSize();
        size = {first.width(), first.height()};
    }
    for (Arranged& place : state->places) place.place = {0, 0, size.width, size.height};
    // Along its axis, or if no size was set, a list is as long as its rows. If the window is longer, the rows are
    // aligned within it.
    const bool across = axis() == Axis::across;
    const Size window{given().width < 0 ? -1 : visiblePart().width, given().height < 0 ? -1 : visiblePart().height};
    Size room = window;
    double& along = across ? room.width : room.height;
    // With -1 the rows take the length they need. If three rows of 40 need 120 in a window of 200,
    // the second `arrange` gets 200 and can align them, while `whole` stays 120.
    along = -1;
    state->whole = arrange(state->layout, state->places, room);
    along = across ? window.width : window.height;
    if (along > (across ? state->whole.width : state->whole.height)) arrange(state->layout, state->places, room);
    Scroller::layOut();
}

// Rows of items that have left the window are reused for items that come into it.
void ListBase::moved() {
    const Rect window = visiblePart();
    // A row that only touches the edge isn't seen: in a window from 0 to 100, a row at 100 gets no
    // row object.
    const auto isSeen = [&](const Rect& r) {
        return r.x < window.right() && r.right() > window.x && r.y < window.bottom() && r.bottom() > window.y;
    };
    for (Arranged& place : state->places)
        if (!isSeen(place.place)) state->release(place);
    // A second loop, so that all rows that went out of view are in `spare` before `rowFor` would
    // make new ones.
    for (int i = 0; i < count(); ++i) {
        const Rect place = state->places[std::size_t(i)].place;
        if (!isSeen(place)) continue;
        ListRow& row = rowFor(i);
        row.size(place.width, place.height);
        row.at(place.x, place.y);
    }
}

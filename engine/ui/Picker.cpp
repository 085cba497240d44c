/*
 * A button that shows the selected item and opens a list of all items. `open` puts a panel with
 * the list into the stage's pop-ups, fills it with copies of the items, and `placeList` fits it
 * above or below the button. A tap on a row closes the panel and then selects the item, which asks
 * for a new layout and signals. `layOut` puts the item's icon and text on the button.
 * `State::panel` tells whether the list is open, and `State::list` may be used only while it is.
 */
#include "engine/ui/Picker.h"

#include "engine/display/Stage.h"
#include "engine/ui/PopUps.h"
#include "engine/ui/Theme.h"

namespace {

constexpr double calloutGap = 10;

class PickerRow : public Picker::ItemRow {
public:
    using ItemRow::ItemRow;

protected:
    void show(const std::shared_ptr<Picker::Item>& item) override {
        label(item->text);
        icon(item->icon);
    }
};

using ItemList = List<Picker::Item>;

// Holds the open list above everything else. A touch beside the list closes it.
class Panel : public Node {
public:
    explicit Panel(std::function<void()> close) : close(std::move(close)) {}

protected:
    // Covers the whole stage, so that a touch anywhere beside the list lands on the panel.
    Rect contents() const override { return {0, 0, Stage::size.width, Stage::size.height}; }
    void touched(std::span<const Touch> touches) override {
        for (const Touch& touch : touches)
            if (touch.phase == Touch::ended && &touch.target == this) close();
    }

private:
    std::function<void()> close;
};

}  // namespace

struct Picker::State {
    explicit State(Picker& of) : icon(of.make<Image>()) { icon.touchable(false); }

    Look look;
    Image& icon;
    Button* button = nullptr;
    std::string buttonStyle;
    std::vector<Item> items;
    std::function<std::unique_ptr<ItemRow>()> makeRow = [] { return std::make_unique<PickerRow>(); };
    int selected = -1;
    NodeLink panel;
    ItemList* list = nullptr;  // valid while the panel exists
};

Picker::Picker() : state(std::make_unique<State>(*this)) { renewButton(); }
Picker::~Picker() = default;

const Picker::Look& Picker::look() const { return state->look; }

Picker::Look& Picker::look() {
    askLayOut();
    return state->look;
}

Button& Picker::button() {
    // A new button style in the look takes effect here. The button is then replaced, so references
    // to the old one must not be kept.
    if (state->buttonStyle != state->look.button) renewButton();
    return *state->button;
}

void Picker::renewButton() {
    if (state->button) state->button->dispose();
    auto button = std::make_unique<Button>();
    state->buttonStyle = state->look.button;
    if (!state->buttonStyle.empty()) button->addStyleName(state->buttonStyle);
    button->tapped.connect(button->scope(), [this] { isOpen() ? close() : open(); });
    state->button = &add(std::move(button), &state->icon);
    askLayOut();
}

const std::vector<Picker::Item>& Picker::items() const { return state->items; }
int Picker::selected() const { return state->selected; }

void Picker::items(std::vector<Item> items) {
    // The open list was filled from the old items, so its indices would not fit the new ones.
    close();
    state->items = std::move(items);
    const bool was = state->selected >= 0;
    state->selected = state->items.empty() ? -1 : 0;
    askLayOut();
    // Signals even if the index stays 0, since another item may stand behind it. Only a change
    // from no selection to none is silent.
    if (was || state->selected >= 0) changed();
}

void Picker::makeRowsWith(std::function<std::unique_ptr<ItemRow>()> make) { state->makeRow = std::move(make); }

void Picker::select(int index) {
    // -1 is allowed and clears the selection; other indices out of range are ignored.
    if (index == state->selected || index < -1 || index >= int(state->items.size())) return;
    state->selected = index;
    askLayOut();
    changed();
}

Size Picker::measure(Size) const { return {state->button->width(), state->button->height()}; }

void Picker::layOut() {
    Button& button = this->button();
    const Size size = box();
    const Look& look = state->look;
    const bool any = state->selected >= 0;
    const Texture picture = any ? state->items[std::size_t(state->selected)].icon : Texture{};
    Size icon = picture.size();
    if (look.iconSide > 0 && picture) {
        // The longer side becomes `iconSide`: with 30, a picture of 60 x 40 is scaled by 0.5 to 30
        // x 20. An `iconSide` of 0 keeps the picture's own size.
        const double scale = look.iconSide / std::max(icon.width, icon.height);
        icon = {icon.width * scale, icon.height * scale};
    }
    applySkin(state->icon, {.picture = picture},
              {look.iconInset, aligned(Align::centre, size.height, icon.height), icon.width, icon.height});
    button.label(any ? state->items[std::size_t(state->selected)].text : "");
    // The text starts after the icon: an inset of 10, a width of 30 and a gap of 5 make 45. It is
    // set before `autoSize`, so that the button has room for both.
    button.look().labelOffset = picture ? look.iconInset + icon.width + look.iconGap : 0;
    button.autoSize();
    if (given().width >= 0) button.width(size.width);
    if (given().height >= 0) button.height(size.height);
}

// ---- the open list

bool Picker::isOpen() const { return state->panel.get(); }
ListRow* Picker::row(int index) const { return isOpen() ? state->list->row(index) : nullptr; }

void Picker::open() {
    if (isOpen() || !stage()) return;
    auto panel = std::make_unique<Panel>([this] { close(); });
    state->list =
        &panel->make<ItemList>(state->makeRow, Column{.gap = state->look.gap, .down = Align::centre, .stretch = true});
    // The link must be taken before `panel` is moved into the pop-ups, which leaves the pointer
    // null.
    state->panel = NodeLink(panel.get());
    ItemList& list = *state->list;
    list.themed(false);
    list.look() = state->look.list;
    list.elastic(false);
    if (!state->look.row.empty()) list.rowStyle(state->look.row);
    PopUps::of(*stage()).show(std::move(panel), scope(), {.modal = state->look.veils, .centred = false});

    std::vector<std::shared_ptr<Item>> rows;
    for (const Item& item : state->items) rows.push_back(std::make_shared<Item>(item));
    list.items(std::move(rows));
    list.select(state->selected);
    list.tapped.connect(scope(), [this](const auto&) {
        // Read before `close`, because the list goes with its panel. The list has selected the
        // tapped row by the time it sends `tapped`. Listeners get `closed` before `changed`, and
        // no `changed` if the same item was tapped again.
        const int chosen = state->list->selectedIndex();
        close();
        select(chosen);
    });
    placeList();
    opened();
}

// The open list stands above or below the button, as `Look::opens` says. If it doesn't fit there, it stands on the side
// with more room.
void Picker::placeList() {
    ItemList& list = *state->list;
    const Look& look = state->look;
    const Rect button = bounds(stage()->root());
    const double gap = look.opens == Opens::callout ? calloutGap : 0;
    const double head = look.head ? look.headHeight : 0;
    // For a button from 500 to 540 on a stage 640 high, without gap and head, there is room for
    // 500 above and 100 below. A list of 200 that should open downwards doesn't fit, so it goes up
    // and stands at 300.
    const double above = button.y - gap - head, below = Stage::size.height - button.bottom() - gap - head;

    // The width is settled before the height is read, since `validate` lays the list out with it.
    list.width(std::max({button.width, look.leastList.width, list.width()}));
    list.validate();
    double height = std::max(look.leastList.height, list.height());
    // The largest height wins over the least one; 0 sets no limit.
    if (look.largestList.height > 0) height = std::min(height, look.largestList.height);
    const bool fits = height <= (look.opens == Opens::upwards ? above : below);
    const bool upwards = fits ? look.opens == Opens::upwards : above > below;
    height = std::min(height, upwards ? above : below);
    list.height(height);
    double left = button.x + (button.width - list.width()) / 2;
    // A list that would stick out of the window around the button stands in the middle of that window.
    const Rect window = parent()->bounds(stage()->root());
    if (list.width() <= window.width && (left < window.x || left + list.width() > window.right()))
        left = window.x + (window.width - list.width()) / 2;
    // The inner `max` keeps the upper limit from falling below 0 when the list is wider than the
    // stage. Opening downwards, the list starts lower by `head`, because the strip stands on top
    // of it in both directions.
    list.at(std::clamp(left, 0., std::max(0., Stage::size.width - list.width())),
            upwards ? button.y - gap - height : button.bottom() + gap + head);
    list.validate();
    if (look.head) {
        Node& strip = state->panel.get()->make<Node>();
        strip.at(list.x(), list.y() - head);
        look.head(strip, list.width());
    }
    // Scrolls the selected row to the middle. With rows of 40, a gap of 2 and a height of 200, row
    // 5 starts at 5 * 42 = 210, and the position 210 - 80 = 130 leaves 80 above and below it. An
    // empty list has no first row and stays where it is.
    if (const ListRow* first = list.row(0); first && state->selected > 0)
        list.position(state->selected * (first->height() + look.gap) - (height - first->height()) / 2);
}

void Picker::close() {
    Node* panel = state->panel.get();
    // `closed` is sent only if there was a list to close, so callers needn't check.
    if (!panel) return;
    panel->dispose();
    closed();
}

// The panel belongs to the pop-ups and not to the picker, so it wouldn't leave the stage along
// with it.
void Picker::hidden() { close(); }

void Picker::usePlainLook() {
    Look& look = state->look;
    // A look that has a list background is left alone, including the button's arrow.
    if (look.list.background) return;
    look.list.background = plainSkin(0x11161c, 8);
    look.list.padding = Padding::all(2);
    look.list.thumb = plainSkin(0x8d97a5, 3);
    look.list.thumb.size = {6, 6};
    look.gap = 2;
    button().icon(lineSkin({{0.25, 0.4}, {0.5, 0.62}, {0.75, 0.4}}, metrics::smallControl).picture);
    button().look().icon = Button::Side::right;
    button().look().spread = true;
}

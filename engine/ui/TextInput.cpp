/*
 * Joins an edited text to the nodes that show it. Keys and fingers change the text, caret or
 * selection in `typed`; then showCaret() restarts the blinking and asks for a layout, in which
 * layOut() brings the nodes up to date. Places in the text are counted in characters, and
 * placeOf() and nearest() convert them to x and back, before scrolling is taken into account.
 * focus() only asks the stage, while focused() does what a change of focus means for the field.
 */
#include "engine/ui/TextInput.h"

#include "engine/display/Stage.h"
#include "engine/motion/Timer.h"
#include "engine/ui/Layout.h"
#include "engine/ui/Theme.h"
#include "engine/ui/TypedText.h"

#include <cmath>

namespace {

constexpr int blink = 30;        // ticks for which the caret is shown, then hidden
constexpr int repeatTicks = 24;  // ticks within which a second tap selects a word, and a third everything
constexpr double caretWidth = 2;

// Collects the fields that a finger could reach, in the order of the tree.
void collectFields(Node& node, std::vector<TextInput*>& fields) {
    // A field comes before the fields inside it, and these in the order of the children. This is
    // the order in which the tab key visits them.
    auto* field = dynamic_cast<TextInput*>(&node);
    if (field && field->stage()->reachable(*field)) fields.push_back(field);
    for (const auto& child : node.children()) collectFields(*child, fields);
}

}  // namespace

// The nodes are made in the order in which the members are declared, so `window` must stay before
// the four nodes that are made inside it.
struct TextInput::State {
    explicit State(TextInput& of)
        : skin(of.make<Image>()),
          icon(of.make<Image>()),
          window(of.make<Node>()),
          selection(window.make<Quad>(0, 0)),
          prompt(window.make<Text>()),
          text(window.make<Text>()),
          caret(window.make<Quad>(caretWidth, 0)),
          beat(
              of.scope(), everyTick, 0, [this] { caret.visible(++beats / blink % 2 == 0); }, Fn{}, &of) {
        skin.touchable(false);
        icon.touchable(false);
        window.touchable(false);
        caret.visible(false);
        selection.visible(false);
    }

    Look look;
    TypedText typed;
    bool masked = false, typedAnew = false;

    Image &skin, &icon;
    Node& window;
    Quad& selection;
    Text &prompt, &text;
    Quad& caret;
    Timer beat;
    // Counts ticks since the caret was last forced into view. Setting it to 0 keeps the caret
    // visible until the 30th tick after that.
    int beats = 0;
    double scrolled = 0;  // how far the text is moved to keep the caret in view

    // `finger` is -1 while no finger is followed; `taps` counts the taps in quick succession.
    int finger = -1, taps = 0;
    std::int64_t lastTap = 0;

    // Gives one dot for each character, not for each byte, so that places in a masked text stay
    // the same as in the real one.
    std::string shown(int from, int to) const {
        if (!masked) return std::string(typed.part(from, to));
        std::string dots;
        for (int i = from; i < to; ++i) dots += "•";
        return dots;
    }

    // The x of a character's left edge. A text's width doesn't include blanks at its end, so this measures with a "|"
    // behind them.
    double placeOf(int character) const {
        if (character == 0) return 0;
        return Text(shown(0, character) + "|", look.text).width() - Text("|", look.text).width();
    }

    // Finds the gap between characters that is closest to x, by halving the range, as each
    // placeOf() measures a text. With characters 10 wide, x = 14 gives 1 and x = 15 gives 2,
    // because the middle of the second character is at 15. Places outside the text give 0 or its
    // length.
    int nearest(double x) const {
        int from = 0, to = typed.length();
        while (from < to) {
            const int middle = (from + to) / 2;
            if ((placeOf(middle) + placeOf(middle + 1)) / 2 <= x)
                from = middle + 1;
            else
                to = middle;
        }
        return from;
    }
};

TextInput::TextInput(std::string prompt) : state(std::make_unique<State>(*this)) { state->prompt.text(prompt); }
TextInput::~TextInput() = default;

const TextInput::Look& TextInput::look() const { return state->look; }

TextInput::Look& TextInput::look() {
    askLayOut();
    return state->look;
}

const std::string& TextInput::text() const { return state->typed.text(); }
// Sends no `changed`, so a listener may set the text without being called again.
void TextInput::text(std::string_view text) { state->typed.text(text), askLayOut(); }
void TextInput::prompt(std::string prompt) { state->prompt.text(prompt), askLayOut(); }
bool TextInput::masked() const { return state->masked; }
void TextInput::masked(bool masked) { state->masked = masked, askLayOut(); }
void TextInput::allowed(std::string characters) { state->typed.allowed(characters); }
void TextInput::longest(int characters) { state->typed.longest(characters); }
void TextInput::typedAnew(bool anew) { state->typedAnew = anew; }
void TextInput::select(int from, int to) { state->typed.select(from, to), askLayOut(); }
void TextInput::selectAll() { select(0, state->typed.length()); }

void TextInput::focus() {
    if (stage()) stage()->focus(this);
}

void TextInput::focused(bool focused) {
    state->beats = 0;
    state->caret.visible(focused);
    focused ? state->beat.start() : state->beat.stop();
    // Moving the caret to where it is, without extending, drops the selection.
    if (!focused) state->typed.moveCaret(state->typed.caret());
    // With everything selected, the next typed character replaces the old text.
    if (focused && state->typedAnew) selectAll();
    askLayOut();
    focusChanged(focused);
}

// ---- layout

Size TextInput::measure(Size) const { return state->look.up ? state->look.up.natural() : natural; }
Size TextInput::leastTouch() const { return state->look.leastTouch; }

void TextInput::layOut() {
    const Size size = box();
    const Look& look = state->look;
    const bool focused = stage() && stage()->focus() == this;
    const Skin& wanted = !enabled() ? look.disabled : focused ? look.focused : look.up;
    applySkin(state->skin, wanted ? wanted : look.up, {0, 0, size.width, size.height});

    const Texture icon = focused && look.iconFocused ? look.iconFocused : look.icon;
    const auto [iconWidth, iconHeight] = icon.size();
    applySkin(state->icon, {.picture = icon},
              {look.padding.left, aligned(Align::centre, size.height, iconHeight), iconWidth, iconHeight});
    const double left = look.padding.left + (icon ? iconWidth + look.iconGap : 0);

    const Size room{std::max(0., size.width - left - look.padding.right),
                    std::max(0., size.height - look.padding.down())};
    state->window.at(left, look.padding.top);
    state->window.clipRect(Rect{0, 0, room.width, room.height});
    state->prompt.style(look.prompt);
    state->prompt.visible(state->typed.length() == 0);
    state->prompt.at(aligned(look.prompt.across, room.width, state->prompt.width()),
                     aligned(Align::centre, room.height, state->prompt.height()));
    state->text.style(look.text);
    state->text.text(state->shown(0, state->typed.length()));
    state->text.alpha(enabled() ? 1 : 0.5);

    // The caret's width counts too, or a caret behind the last character would be cut off by the
    // window.
    const double length = state->placeOf(state->typed.length()) + caretWidth;
    const double caret = state->placeOf(state->typed.caret());
    // A text that fits is aligned, which makes `scrolled` zero or negative. A longer one moves
    // only as far as the caret needs: with room for 100, a length of 150 and the caret at 120,
    // `scrolled` goes from 0 to 22. The outer clamp leaves no gap at either end, here by staying
    // within 0 and 50.
    if (length <= room.width)
        state->scrolled = -aligned(look.text.across, room.width, length);
    else
        state->scrolled =
            std::clamp(std::clamp(state->scrolled, caret + caretWidth - room.width, caret), 0., length - room.width);
    // Measured from a fixed sign, so the caret keeps its height and place when the text is empty.
    const double height = Text("|", look.text).height(), top = aligned(Align::centre, room.height, height);
    state->text.at(-state->scrolled, top);
    state->caret.colour(look.caret);
    state->caret.height(height);
    state->caret.at(caret - state->scrolled, top);

    const auto [from, to] = state->typed.selection();
    state->selection.visible(from < to);
    state->selection.colour(look.selection);
    state->selection.size(state->placeOf(to) - state->placeOf(from), height);
    state->selection.at(state->placeOf(from) - state->scrolled, top);
}

// ---- fingers and keys

void TextInput::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        // Undoes the offset of the window and the scrolling, as nearest() counts from the
        // beginning of the text.
        const int at = state->nearest(toOwn(touch.at).x - state->window.x() + state->scrolled);
        if (touch.phase == Touch::began && state->finger < 0) {
            state->finger = touch.id;
            // Must be read before focus(), which makes this field the focused one.
            const bool enters = stage()->focus() != this;
            focus();
            const std::int64_t now = stage()->ticker().now();
            state->taps = now - state->lastTap <= repeatTicks ? state->taps + 1 : 1;
            // Counts as a third tap, so chooseAt() selects everything. It also keeps a drag from
            // changing that selection, since only a first tap can be dragged.
            if (state->typedAnew || (enters && state->masked)) state->taps = 3;
            state->lastTap = now;
            chooseAt(at);
        } else if (touch.id != state->finger) {
            continue;
        } else if (touch.phase == Touch::moved) {
            // Extends the selection from where the finger came down.
            if (state->taps == 1) state->typed.moveCaret(at, true);
        } else {
            state->finger = -1;
        }
        showCaret();
    }
}

// The first tap places the caret, the second selects a word, the third everything. In a masked text, the first tap
// selects everything already: a player who comes back to a password types it anew.
void TextInput::chooseAt(int place) {
    // The search for the start of the word begins one character further on, so that a tap before a
    // word's first letter finds that word. In "one two", place 4 is searched from 5 and gives 4;
    // from 4 it would give 0, the word before.
    TypedText& typed = state->typed;
    if (state->taps == 1)
        typed.moveCaret(place);
    else if (state->taps > 2 || state->masked)
        selectAll();
    else
        typed.select(typed.wordFrom(std::min(place + 1, typed.length()), -1), typed.wordFrom(place, 1));
}

void TextInput::showCaret() {
    state->beats = 0;
    state->caret.visible(stage() && stage()->focus() == this);
    askLayOut();
}

void TextInput::pressed(const KeyPress& press) {
    TypedText& typed = state->typed;
    const auto [from, to] = typed.selection();
    const int caret = typed.caret();
    // In a masked text, moving by words would reveal where the blanks are.
    const auto beside = [&](int direction) {
        // At the ends of the text this gives -1 or one more than the length, so moveCaret() and
        // erase() have to cope with such places.
        if (!press.byWords) return caret + direction;
        if (state->masked) return direction < 0 ? 0 : typed.length();
        return typed.wordFrom(caret, direction);
    };
    bool edited = false;
    switch (press.key) {
        case Key::left:
            // Without shift, an arrow only leaves the selection at the end it points to. With "bc"
            // selected in "abcd", left puts the caret at 1 and right at 3.
            typed.moveCaret(from < to && !press.shift ? from : beside(-1), press.shift);
            break;
        case Key::right:
            typed.moveCaret(from < to && !press.shift ? to : beside(1), press.shift);
            break;
        case Key::home:
            typed.moveCaret(0, press.shift);
            break;
        case Key::end:
            typed.moveCaret(typed.length(), press.shift);
            break;
        case Key::all:
            selectAll();
            break;
        case Key::backspace:
            edited = from < to ? typed.erase(from, to) : typed.erase(beside(-1), caret);
            break;
        case Key::remove:
            edited = from < to ? typed.erase(from, to) : typed.erase(caret, beside(1));
            break;
        case Key::copy:
        case Key::cut:
            if (from == to || state->masked) return;
            // Has to come before erase(), which takes the selected text away.
            stage()->copied(std::string(typed.selected()));
            if (press.key == Key::cut) edited = typed.erase(from, to);
            break;
        case Key::enter:
            entered();
            return;
        case Key::tab:
            moveFocus(press.shift ? -1 : 1);
            return;
        case Key::escape:
            stage()->focus(nullptr);
            return;
        default:
            // Pasted text arrives here too, in `text` of the key press, as there is no case of its
            // own for that key.
            edited = !press.text.empty() && typed.insert(press.text);
            break;
    }
    showCaret();
    // Comes last, so that listeners find text and caret in their new state.
    if (edited) changed();
}

void TextInput::moveFocus(int direction) {
    std::vector<TextInput*> fields;
    collectFields(stage()->root(), fields);
    const auto here = std::ranges::find(fields, this);
    // A field that can't be reached by a finger isn't in the list and has no neighbours to move
    // to.
    if (here == fields.end()) return;
    const auto count = std::ptrdiff_t(fields.size());
    // Adding `count` keeps the index from being negative: from the first of three fields, back
    // gives (0 - 1 + 3) % 3 = 2. A single field comes back to itself.
    TextInput& next = *fields[std::size_t((here - fields.begin() + direction + count) % count)];
    next.focus();
    next.selectAll();
}

void TextInput::usePlainLook() {
    Look& look = state->look;
    // `up` tells whether a look has been chosen; if so, nothing of it is replaced.
    if (look.up) return;
    look.up = plainSkin(0x20262e, 8);
    look.focused = plainSkin(0x2f3b49, 8);
    look.disabled = plainSkin(0x171b20, 8);
    look.up.size = natural;
    look.prompt.colour = 0x6f7a87;
    look.padding = Padding::sides(metrics::smallGutter, metrics::smallGutter);
    look.leastTouch = {metrics::grid, metrics::grid};
}

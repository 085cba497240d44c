/*
 * Shows a part of its content through a clipped window and moves it by finger, thumb, wheel or
 * call. ScrollMotion calculates the position; layOut() gives it the limits, touches and calls
 * steer it, and step() advances it on each tick. place() then brings content and thumb to the
 * position that results. The flag `live` is set by whatever scrolls, so that step() can send
 * scrollEnded() once when all is at rest.
 */
#include "engine/ui/Scroller.h"

#include "engine/display/fingertip.h"
#include "engine/display/Stage.h"
#include "engine/ui/ScrollMotion.h"
#include "engine/ui/Theme.h"

#include <cmath>

namespace {
constexpr double wheelStep = 20;
constexpr int longestRest = 4;  // in ticks: a finger that has rested for longer gives no speed when it is lifted
}  // namespace

struct Scroller::State {
    State(Scroller& of, Axis axis)
        : axis(axis),
          background(of.make<Image>()),
          window(of.make<Node>()),
          content(window.make<Group>(Column{.stretch = true})),
          thumb(of.make<Image>()),
          ticks(
              of.scope(), everyTick, 0, [&of] { of.step(); }, Fn{}, &of) {
        background.touchable(false);
        thumb.touchable(false);
        // The thumb starts invisible, and step() fades it in and out.
        thumb.alpha(0);
        ticks.start();
    }

    Look look;
    Axis axis;
    Bar bar = Bar::whileMoving;
    bool elastic = true, stopsAtPages = false;
    double pageLength = 0;

    Image& background;
    Node& window;
    Group& content;
    Image& thumb;
    Timer ticks;
    // step() compares this with the present length to notice content that has grown or shrunk.
    double length = 0;  // the content's length at the last layout

    ScrollMotion motion;
    bool live = false;  // the scroller has moved since it last came to rest

    // The order matters: step() takes everything after `undecided` as movement.
    enum { nothing, undecided, contents, bar_ } drags = nothing;
    // The one finger that is followed, or -1. Others are ignored until it is lifted.
    int finger = -1;
    double speed = 0;
    std::int64_t lastMove = 0;

    bool across() const { return axis == Axis::across; }
    double along(Point p) const { return across() ? p.x : p.y; }
    double aside(Point p) const { return across() ? p.y : p.x; }
    double along(Size s) const { return across() ? s.width : s.height; }
    Size inner(Size box) const {
        return {std::max(0., box.width - look.padding.across()), std::max(0., box.height - look.padding.down())};
    }
};

Scroller::Scroller(Axis axis) : state(std::make_unique<State>(*this, axis)) {}
// Defined here because `unique_ptr` can only delete a State whose definition is known.
Scroller::~Scroller() = default;

Group& Scroller::content() { return state->content; }
const Scroller::Look& Scroller::look() const { return state->look; }

Scroller::Look& Scroller::look() {
    askLayOut();
    return state->look;
}

Scroller::Axis Scroller::axis() const { return state->axis; }
void Scroller::axis(Axis axis) { state->axis = axis, askLayOut(); }
void Scroller::bar(Bar bar) { state->bar = bar; }
void Scroller::elastic(bool elastic) { state->elastic = elastic, askLayOut(); }
void Scroller::stopAtPages(bool stop) { state->stopsAtPages = stop, askLayOut(); }
void Scroller::pageLength(double length) { state->pageLength = length, askLayOut(); }

double Scroller::position() const { return state->motion.position(); }
double Scroller::reach() const { return state->motion.limits().reach; }
int Scroller::page() const { return state->motion.page(); }
int Scroller::nextPage() const { return state->motion.nextPage(); }
int Scroller::pages() const { return state->motion.pages(); }

void Scroller::position(double to) {
    stop();
    state->motion.jumpTo(to);
    place();
}

// Drops any goal and stays at the present position, limited to the range from 0 to the reach.
void Scroller::stop() { state->motion.jumpTo(position()); }

void Scroller::scrollTo(int page, double seconds) { scrollToPosition(state->motion.placeOf(page), seconds); }

void Scroller::scrollToPosition(double to, double seconds) {
    state->motion.moveTo(to, ticksOf(seconds));
    // Lets step() report the end of this motion too, though no finger took part.
    state->live = true;
}

// ---- layout

Size Scroller::contentSize() const { return {state->content.width(), state->content.height()}; }

// Asks for room for the whole content, so there is something to scroll only when the scroller gets
// less.
Size Scroller::measure(Size) const {
    const Size natural = state->look.background.natural(), content = contentSize();
    return {std::max(natural.width, content.width + state->look.padding.across()),
            std::max(natural.height, content.height + state->look.padding.down())};
}

void Scroller::layOut() {
    const Size size = box(), inner = state->inner(size);
    const Padding& padding = state->look.padding;
    applySkin(state->background, state->look.background, {0, 0, size.width, size.height});
    state->window.at(padding.left, padding.top);
    state->window.clipRect(Rect{0, 0, inner.width, inner.height});
    // Only a size that was given is passed on to the content. Otherwise the content's own size has
    // decided that of the scroller.
    if (!state->across() && given().width >= 0) state->content.width(inner.width);
    if (state->across() && given().height >= 0) state->content.height(inner.height);

    // Measured after the width or height was set, as that can change the length.
    state->length = state->along(contentSize());
    const double window = state->along(inner);
    // Content of 1780 in a window of 680 gives a reach of 1100. Without a page length, a page is
    // as long as the window.
    state->motion.limits({.reach = std::max(0., state->length - window),
                          .window = window,
                          .page = state->pageLength > 0 ? state->pageLength : window,
                          .elastic = state->elastic,
                          .stopsAtPages = state->stopsAtPages});
    place();
}

Rect Scroller::visiblePart() const {
    const Size inner = state->inner(box());
    const double at = state->motion.shownPosition();
    return {state->across() ? at : 0, state->across() ? 0 : at, inner.width, inner.height};
}

void Scroller::place() {
    const Rect part = visiblePart();
    state->content.at(-part.x, -part.y);
    // This follows every placing, also by layOut() and position(), whereas scrolled() is left to
    // ticks, drags and the wheel.
    moved();

    const double reach = this->reach(), window = state->motion.limits().window;
    state->thumb.visible(state->bar != Bar::none && reach > 0);
    // Also keeps a reach of 0 away from the division below.
    if (!state->thumb.visible()) return;
    // The thumb is to the window as the window is to the content. With a window of 200 and a reach
    // of 600 it is 200 * 200 / 800 = 50 long, unless the look asks for more. At position 300 it
    // starts at 150 * 300 / 600 = 75.
    const double length = std::min(window, std::max(state->look.leastThumb, window * window / (window + reach)));
    const double from = (window - length) * position() / reach;
    const Size size = box(), knob = state->look.thumb.natural();
    const Padding& padding = state->look.padding;
    applySkin(state->thumb, state->look.thumb,
              state->across() ? Rect{padding.left + from, size.height - knob.height, length, knob.height}
                              : Rect{size.width - knob.width, padding.top + from, knob.width, length});
}

// ---- motion

void Scroller::step() {
    // The content doesn't notify the scroller when it grows.
    if (state->along(contentSize()) != state->length) askLayOut();
    // Asked before the step, so that the last one, which ends the motion, is still placed and
    // reported.
    const bool wasMoving = state->motion.moving();
    state->motion.step();
    if (wasMoving) {
        place();
        scrolled();
    }
    const bool moves = state->motion.moving() || state->drags > State::undecided;
    const double wanted = moves || state->bar == Bar::always ? 1 : 0, alpha = state->thumb.alpha();
    // Each tick covers 15% of what is left, as in 0, 0.15, 0.2775. This alone would never arrive,
    // so the last 0.02 are skipped.
    if (alpha != wanted) state->thumb.alpha(std::abs(wanted - alpha) < 0.02 ? wanted : alpha + (wanted - alpha) * 0.15);
    if (moves || !std::exchange(state->live, false)) return;
    scrollEnded();
}

void Scroller::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        if (touch.phase == Touch::began && state->finger < 0)
            begin(touch);
        else if (touch.id != state->finger)
            continue;
        else if (touch.phase == Touch::moved)
            move(touch);
        else
            end();
    }
}

void Scroller::begin(const Touch& touch) {
    state->finger = touch.id;
    state->speed = 0;
    state->lastMove = stage()->ticker().now();
    const bool stopped = state->motion.hold();
    // A thumb that has mostly faded can't be grabbed. The area around it is widened because it is
    // too thin for a finger.
    const bool onBar = state->thumb.visible() && state->thumb.alpha() > 0.5 &&
                       widened(state->thumb.bounds(), metrics::gutter).contains(toOwn(touch.at));
    state->drags = onBar ? State::bar_ : stopped ? State::contents : State::undecided;
    // A finger that stops a glide mustn't tap the row that happens to be there.
    if (state->drags != State::undecided) stage()->claim(touch, *this);
}

void Scroller::move(const Touch& touch) {
    const Point at = toOwn(touch.at), begin = toOwn(touch.begin);
    const double dragged = state->along(begin) - state->along(at);
    // Once decided, each move adds only the way since the one before. A finger that goes back
    // raises the position, as it pulls the content along.
    if (state->drags != State::undecided) return follow(state->along(toOwn(touch.before)) - state->along(at));

    const double aside = std::abs(state->aside(at) - state->aside(begin));
    if (std::max(std::abs(dragged), aside) < tapSlip) return;
    // A drag across the axis is meant for another control, and so is a drag when there is nothing to scroll.
    if (std::abs(dragged) < aside || (reach() == 0 && !state->elastic)) return end();
    state->drags = State::contents;
    stage()->claim(touch, *this);
    // Leaves out the slip that was needed to decide, so that the content doesn't jump when the
    // drag begins.
    follow(dragged - std::copysign(tapSlip, dragged));
}

void Scroller::follow(double by) {
    const std::int64_t now = stage()->ticker().now();
    // In units a tick. Two moves within one tick count as one tick apart, which avoids a division
    // by zero.
    const double speed = by / double(std::max<std::int64_t>(1, now - state->lastMove));
    // Averaged with the earlier speed to even out jerks: 12 units in 3 ticks after a speed of 6
    // give (6 + 4) / 2 = 5.
    state->speed = state->speed == 0 ? speed : (state->speed + speed) / 2;
    state->lastMove = now;
    if (state->drags == State::bar_) {
        const double window = state->motion.limits().window;
        by *= -(window + reach()) / std::max(1., window);
        // The bar goes the other way and faster than the content: with a window of 200 and a reach
        // of 600, one unit of the finger is four of the content. Let go, it must not glide on.
        state->speed = 0;
    }
    state->live = true;
    state->motion.drag(by);
    place();
    scrolled();
}

void Scroller::end() {
    // Doesn't ask the stage for its ticker, since hidden() can call this when the scroller has
    // already left it.
    const bool rested = Ticker::current().now() - state->lastMove > longestRest;
    state->motion.release(rested ? 0 : state->speed);
    // Later moves of the same touch no longer match, so a finger that was given up stays ignored.
    state->finger = -1;
    state->drags = State::nothing;
}

// The tap on a row may have removed the scroller from the stage, before it was notified that the touch has ended.
void Scroller::hidden() {
    if (state->drags != State::nothing) end();
}

// A scroller that rests on whole pages turns one page for each turn of the wheel.
bool Scroller::wheeled(int notches) {
    if (reach() == 0) return false;
    // While a finger is down, the wheel is taken but moves nothing.
    if (state->finger >= 0) return true;
    if (state->stopsAtPages) {
        scrollTo(std::clamp(page() + (notches > 0 ? 1 : -1), 0, pages() - 1));
        return true;
    }
    stop();
    state->motion.jumpTo(position() + notches * wheelStep);
    state->live = true;
    // The jump leaves no motion behind, so step() wouldn't place or report it.
    place();
    scrolled();
    return true;
}

void Scroller::usePlainLook() {
    if (look().thumb) return;
    look().thumb = plainSkin(0x8d97a5, 3);
    // Across the axis, this size is the thickness of the bar; place() calculates its length.
    look().thumb.size = {6, 6};
}

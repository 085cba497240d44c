/*
 * Runs a line of text to the left, two units a tick, and puts it back at `restart` once its right
 * end has reached `endsAt`. `build` sets up the window, the words and the timer; later calls of
 * `text` change the words but not their x. `moved` fires after each step.
 */
#include "client/widget/Marquee.h"

#include "client/global.h"

#include <algorithm>
#include <cmath>
#include <regex>

namespace {

constexpr double unitsPerTick = 2, fadeReach = 36;

struct RunningText : Text {
    using Text::Text;

protected:
    void draw(Canvas& canvas) const override {
        canvas.fadingAtSides(fadeReach, [&] { Text::draw(canvas); });
    }
};

}  // namespace

Marquee::Marquee(const NoticeBar& bar) : bar(bar) {}

void Marquee::build() {
    window(bar.window.x, bar.window.width);
    touchable(false);
    words = &make<RunningText>(
        "",
        TextStyle{
            .font = global.FONT_NAME, .size = double(bar.size.in(global.lang)), .colour = bar.colour, .markup = true});
    words->x(bar.start);
    text(global.notice);
    timer.emplace(
        scope(), everyTick, 0, [this] { step(); }, Fn{}, this);
    timer->start();
}

void Marquee::text(std::string_view notice) {
    if (!words) return;  // `build` will show the newest notice
    // The window shows only one line.
    static const std::regex lineBreak("\n|<br ?/?>", std::regex::icase);
    words->text(std::regex_replace(std::string(notice), lineBreak, " "));
    const Rect ink = words->textBounds();
    length = std::ceil(ink.x + ink.width);
    words->y((bar.window.height - words->height()) / 2);
}

void Marquee::window(double x, double width) {
    // Keeps the restart point equally far from the window's right edge. It needs the old width, so
    // it must come before the assignment below.
    bar.restart += width - bar.window.width;
    bar.window.x = x;
    bar.window.width = width;
    at(x, bar.window.y);
    clipRect(Rect{0, 0, width, bar.window.height});
}

void Marquee::step() {
    words->x(words->x() - unitsPerTick);
    if (words->x() + length <= bar.endsAt) words->x(bar.restart);
    moved();
}

// In a window 300 wide, a notice of length 100 gives 40 at x = 340, 0 at x = 50 and 30 at x =
// -130.
double Marquee::distanceToWindow() const { return std::max({0., words->x() - bar.window.width, -words->x() - length}); }

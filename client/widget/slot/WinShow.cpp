#include "client/widget/slot/WinShow.h"

#include "engine/motion/Ticker.h"

#include <algorithm>

WinShow::WinShow(Scope& screen, const slots::LineShow& rule, const Round& round, LineBoard& lines, WinFrames& frames,
                 PayLineBox& payLineBox, const SlotCues& cues)
    : rule(rule), round(round), lines(lines), frames(frames), payLineBox(payLineBox), cues(cues), showScope(screen) {}

void WinShow::showAll() {
    std::vector<slots::Cell> cells;
    for (const slots::Win& win : round.shown->wins) {
        cells.insert(cells.end(), win.cells.begin(), win.cells.end());
        lines.showWon(win.line);
        frames.show(win, *round.shown, round.inFree);
    }
    lines.arrange();
    shownCellsChanged(cells);
}

void WinShow::cycle(Done passed, bool again) {
    if (round.shown->wins.empty()) return passed();
    struct Now {
        std::size_t win = 0;
        int beat = 0;  // the beats for which this win has been shown
        bool firstPass = true;
    };
    const auto next = [this, passed, wins = round.shown->wins, life = showScope.lifeline(),
                       now = Now{.firstPass = !again}]() mutable {
        if (pauseLeft() > 0) return;
        if (now.win == wins.size()) {
            now.win = 0;
            if (std::exchange(now.firstPass, false)) passed();
            if (!life->open) return;
        }
        const int beats = now.firstPass ? rule.firstBeats : rule.beats;
        showWin(wins[now.win], (rule.lit >> now.beat & 1) != 0, now.firstPass && now.beat + 1 == beats);
        if (++now.beat < beats) return;
        now.beat = 0;
        ++now.win;
        if (!now.firstPass) cues.cue(slots::Event::nextWin);
    };
    showScope.clock().after(rule.period, next, 0);
}

void WinShow::showWin(const slots::Win& win, bool lit, bool passed) {
    lines.clear();
    lines.showWon(win.line, lit);
    frames.showOnly(win, lit);
    shownCellsChanged(win.cells);
    payLineBox.showWin(win);
    lines.arrange(payLineBox.visible() ? payLineBox.bounds() : Rect{});
    if (passed) winShown(win);
    const bool ofLine = win.line > 0;
    if (lit) cues.cue(ofLine ? slots::Event::lineLit : slots::Event::scatterLit);
    if (passed && ofLine) cues.cue(slots::Event::lineOver);
}

void WinShow::showFirst() {
    if (!round.shown->wins.empty()) showOnly(round.shown->wins.front());
}

void WinShow::pause() { pausedUntil = Ticker::current().now() + ticksPerSecond; }

double WinShow::pauseLeft() const {
    return double(std::max<std::int64_t>(0, pausedUntil - Ticker::current().now())) / ticksPerSecond;
}

void WinShow::halt() {
    showScope.renew();
    payLineBox.hide();
    lines.arrange();
    frames.stopBlinking();
}

void WinShow::sweep(bool inFree) {
    halt();
    frames.sweep();
    shownCellsChanged({});
    lines.clear(inFree);
}

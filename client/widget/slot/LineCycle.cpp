/*
 * Steps through the wins on one repeating timer, whose closure keeps the current line, the tick
 * within its turn and whether this is the first pass.
 */
#include "client/widget/slot/LineCycle.h"

#include "engine/motion/Clock.h"

void cycleLines(Scope& scope, const slots::LineShow& rule, std::vector<slots::Win> wins,
                std::function<void(const LineTurn&)> show, Done passed) {
    struct Cycle {
        std::size_t line = 0;
        int tick = 0;  // of its turn
        bool first = true;
    };
    const auto turn = [=, life = scope.lifeline(), now = Cycle{}]() mutable {
        // The end is noticed one tick later, so the last line's final tick lasts a full period
        // before `passed` comes.
        if (now.line == wins.size()) {
            now.line = 0;
            if (std::exchange(now.first, false)) passed();
            // `passed` may have closed the scope, and then nothing more may be shown.
            if (!life->open) return;
        }
        show({wins[now.line], now.tick % 2 == 0, now.first});
        if (++now.tick < (now.first ? rule.firstTicks : rule.ticks)) return;
        now.tick = 0;
        ++now.line;
    };
    scope.motion().after(rule.period, turn, 0);
}

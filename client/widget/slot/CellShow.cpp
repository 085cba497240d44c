#include "client/widget/slot/CellShow.h"

CellShow& CellShow::over(WinFrames& frames, slots::Cell cell) {
    Node& frame = *frames.replaceClip(cell, {}, 1);
    for (const auto& child : frame.children())
        if (dynamic_cast<CellShow*>(child.get())) {
            child->dispose();
            break;
        }
    return frame.make<CellShow>();
}

CellShow& CellShow::play(std::span<const slots::Act> acts) {
    if (acts.empty()) return *this;
    const slots::Act& act = acts.front();
    Clip& clip = put(*this, ClipArt{act.clip, Media::Game, act.rate}, act.at, scope().clock());
    if (act.end == slots::Act::loops) return *this;
    clip.loops(false);
    clip.complete.connect(scope(), [this, &clip, acts] {
        clip.visible(acts.front().end == slots::Act::stays);
        play(acts.subspan(1));
    });
    return *this;
}

std::vector<slots::Cell> wonCells(const Playfield& field, Name code) {
    std::vector<slots::Cell> cells = field.frames.markedCells();
    std::erase_if(cells, [&](slots::Cell cell) {
        return field.round.shown->at(cell) != code || field.frames.covers(cell.column);
    });
    return cells;
}

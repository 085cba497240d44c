#include "client/widget/slot/LineBoard.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"
#include "records/slots/lineBoxes.h"

#include <algorithm>
#include <ranges>

// Returns the lower edge of everything that stands above a column of boxes: jackpot meters, or the bar of free games.
static double bottomAbove(const slots::SlotSpec& slot, double columnX) {
    double bottom = playArea.y + slot.free.bar.picture.height;
    for (const slots::Meter& meter : slot.meters)
        if (meter.plateAt.x < columnX + slot.lines.boxSize.width && columnX < meter.plateAt.x + meter.plate.width)
            bottom = std::max(bottom, meter.plateAt.y + meter.plate.height);
    return bottom;
}

// Moves overlapping boxes apart. Of two neighbours, each moves by half of the overlap. If there isn't enough space
// above the upper one, the lower one moves farther. No box reaches over the controls.
static void separateTags(const std::vector<Clip*>& tags, double top, double bottom) {
    if (!tags.empty()) tags.front()->y(std::max(top, tags.front()->y()));
    for (std::size_t round = 0; round < tags.size() * tags.size(); ++round)
        for (std::size_t i = 1; i < tags.size(); ++i) {
            Clip &upper = *tags[i - 1], &lower = *tags[i];
            const double over = std::max(0., upper.y() + upper.height() - lower.y()),
                         up = std::min(over / 2, std::max(0., upper.y() - top));
            upper.y(upper.y() - up);
            lower.y(lower.y() + over - up);
        }
    for (Clip* tag : tags | std::views::reverse) {
        tag->y(std::min(tag->y(), bottom - tag->height()));
        bottom = tag->y();
    }
}

LineBoard::LineBoard(const slots::SlotSpec& slot, int played, Node& pictureLayer, Node& boxLayer)
    : spec(slot.lines), played(played) {
    for (const double x : spec.boxX) tops.push_back(bottomAbove(slot, x));
    for (const slots::Element& element : slot.scene)
        if (element.role == slots::Role::spin) bottom = element.at.y;
    for (int line = 1; line <= spec.count && !spec.picture.empty(); ++line)
        pictures.push_back(&put(pictureLayer, {numbered(spec.picture, line), Media::Game}, linePlace(slot, line)));
    dimFor(spec.count);

    struct Tag {
        int line, place;
        std::size_t side;
    };
    std::vector<Tag> tags;
    for (std::size_t side = 0; side < spec.boxes.size(); ++side)
        for (int place = 0; const int line : spec.boxes[side]) tags.push_back({line, place++, side});
    // The boxes are sorted in the order in which a pack holds their pictures, so that those on the same texture page
    // are drawn together.
    std::ranges::stable_sort(tags, {}, [](const Tag& tag) { return std::to_string(tag.line); });

    boxes.resize(std::size_t(spec.count));
    for (const auto& [line, place, side] : tags) {
        auto& box = boxLayer.make<Clip>(assets.gameAssetsManager.frames(numbered(spec.box, line)));
        box.size(spec.boxSize.width, spec.boxSize.height);
        if (!spec.frames.allAtEntry) light(box, line > played ? spec.frames.unplayed : spec.frames.played);
        box.at(spec.boxX[side], spec.boxTop(side, place));
        auto& own = boxes[std::size_t(line - 1)];
        if (spec.oneBoxBlinks) own.clear();
        own.push_back(&box);
    }
}

void LineBoard::showPlayed(int lines) {
    played = lines;
    dimFor(lines);
    for (int line = 1; line <= spec.count; ++line)
        show(line, line <= lines, line <= lines ? spec.frames.played : spec.frames.unplayed);
}

void LineBoard::clear(bool inFree) {
    dimFor(0);
    const int unplayed = inFree ? spec.frames.unplayedInFree : spec.frames.unplayed;
    for (int line = 1; line <= spec.count; ++line) show(line, false, line <= played ? spec.frames.played : unplayed);
    arrange();
}

void LineBoard::light(Clip& box, int frame) {
    box.visible(frame != slots::LineBoxFrames::hidden);
    if (!box.visible()) return;
    box.frame(frame);
    const auto [width, height] = frame == spec.frames.won ? slots::litLineBoxSize(spec) : spec.boxSize;
    box.at(box.x() + (box.width() - width) / 2, box.y() + (box.height() - height) / 2);
    box.size(width, height);
}

void LineBoard::showWon(int line, bool lit) {
    if (line <= 0) return;
    show(line, lit, lit ? spec.frames.won : spec.frames.between);
    dimFor(int(std::ranges::count_if(pictures, [](const Node* picture) { return picture->visible(); })));
    for (Clip* box : boxes[std::size_t(line - 1)]) box->raise();
}

void LineBoard::showOnly(int line) {
    dimFor(1);
    for (int each = 1; each <= spec.count; ++each)
        show(each, each == line, each == line ? spec.frames.won : spec.frames.beside);
    if (line > 0)
        for (Clip* box : boxes[std::size_t(line - 1)]) box->raise();
}

void LineBoard::lightBoxes(int line, bool lit) {
    if (line > 0) show(line, false, lit ? spec.frames.won : spec.frames.between);
}

void LineBoard::hideBoxes() {
    for (const auto& ofLine : boxes)
        for (Clip* box : ofLine) box->visible(false);
}

void LineBoard::arrange(const Rect& cover) {
    for (std::size_t side = 0; side < spec.boxes.size(); ++side) {
        const auto places = std::ssize(spec.boxes[side]);
        const double middle = spec.boxX[side] + spec.boxSize.width / 2, top = spec.boxTop(side, 0),
                     last = spec.boxTop(side, places - 1);
        const bool under = middle > cover.x && middle < cover.right() && top < cover.bottom() && last > cover.bottom();
        std::vector<Clip*> lit;
        for (std::ptrdiff_t place = 0; place < places; ++place) {
            double own = spec.boxTop(side, place);
            if (under) own = last - (last - own) * (last - cover.bottom()) / (last - top);
            for (Clip* box : boxes[std::size_t(spec.boxes[side][std::size_t(place)] - 1)]) {
                if (std::abs(box->x() + box->width() / 2 - middle) > spec.boxSize.width)
                    continue;  // this box is on the other side of the reels
                box->y(own + (spec.boxSize.height - box->height()) / 2);
                // Rounding may leave a box at rest a trifle higher than `boxSize`.
                if (box->height() > spec.boxSize.height + 1) lit.push_back(box);
            }
        }
        separateTags(lit, tops[side], bottom);
    }
}

// Sets how strongly lines are drawn. Many lines at once are faint, so that the symbols stay visible. The few lines of a
// win are bright.
void LineBoard::dimFor(int lines) {
    for (Node* picture : pictures) picture->alpha(std::clamp(3.6 / std::max(1, lines), 0.17, 1.));
}

void LineBoard::show(int line, bool picture, int frame) {
    if (!pictures.empty()) pictures[std::size_t(line - 1)]->visible(picture);
    for (Clip* box : boxes[std::size_t(line - 1)]) light(*box, frame);
}

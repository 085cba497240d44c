#include "client/widget/slot/LineBoard.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"
#include "records/slots/lineTags.h"

#include <algorithm>

LineBoard::LineBoard(const slots::SlotSpec& slot, int played, Node& pictureLayer, Node& boxLayer)
    : spec(slot.lines), played(played) {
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
    // As a pack orders their pictures, so that those of one page are drawn in one go.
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

void LineBoard::pick(int lines) {
    played = lines;
    dimFor(lines);
    for (int line = 1; line <= spec.count; ++line)
        show(line, line <= lines, line <= lines ? spec.frames.played : spec.frames.unplayed);
}

void LineBoard::clear(bool inFree) {
    dimFor(0);
    const int unplayed = inFree ? spec.frames.unplayedInFree : spec.frames.unplayed;
    for (int line = 1; line <= spec.count; ++line) show(line, false, line <= played ? spec.frames.played : unplayed);
}

void LineBoard::light(Clip& box, int frame) {
    box.visible(frame != slots::LineBoxFrames::hidden);
    if (!box.visible()) return;
    box.frame(frame);
    const auto [width, height] = frame == spec.frames.won ? slots::litTag(spec) : spec.boxSize;
    box.at(box.x() + (box.width() - width) / 2, box.y() + (box.height() - height) / 2);
    box.size(width, height);
}

void LineBoard::won(int line, bool lit) {
    if (line <= 0) return;
    show(line, lit, lit ? spec.frames.won : spec.frames.between);
    dimFor(int(std::ranges::count_if(pictures, [](const Node* picture) { return picture->visible(); })));
    for (Clip* box : boxes[std::size_t(line - 1)]) box->raise();
}

void LineBoard::only(int line) {
    dimFor(1);
    for (int each = 1; each <= spec.count; ++each)
        show(each, each == line, each == line ? spec.frames.won : spec.frames.beside);
    if (line > 0)
        for (Clip* box : boxes[std::size_t(line - 1)]) box->raise();
}

void LineBoard::boxesOf(int line, bool lit) {
    if (line > 0) show(line, false, lit ? spec.frames.won : spec.frames.between);
}

void LineBoard::hideBoxes() {
    for (const auto& ofLine : boxes)
        for (Clip* box : ofLine) box->visible(false);
}

void LineBoard::stepBack(const Rect& cover) {
    for (const auto& ofLine : boxes)
        for (Clip* box : ofLine) {
            const Rect own = box->bounds();
            const bool apart =
                own.x >= cover.right() || own.right() <= cover.x || own.y >= cover.bottom() || own.bottom() <= cover.y;
            box->alpha(apart ? 1 : 0);
        }
}

// Many lines at once are a fine web behind the symbols; those of a win shine.
void LineBoard::dimFor(int lines) {
    for (Node* picture : pictures) picture->alpha(std::clamp(3.6 / std::max(1, lines), 0.17, 1.));
}

void LineBoard::show(int line, bool picture, int frame) {
    if (!pictures.empty()) pictures[std::size_t(line - 1)]->visible(picture);
    for (Clip* box : boxes[std::size_t(line - 1)]) light(*box, frame);
}

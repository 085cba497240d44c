/*
 * Finds slot records by id and lists the assets that a record's pack must hold. `assetsOf` goes
 * through the record part by part and collects everything in one list, so an asset named by a new
 * field is packed only once it is added here. The sizes of the line pictures come from
 * `linePlace`, the same function that gives their place on the screen.
 */
#include "client/parameters/slots/SlotSpec.h"

#include "client/parameters/slots/payLines.h"

namespace slots {

// A new game needs such a declaration and an entry in `all`.
extern const SlotSpec slot_velmoriadScreen;

const std::vector<const SlotSpec*>& all() {
    // Made at the first call. It holds only addresses, so it doesn't matter whether the records
    // have been initialised by then.
    static const std::vector<const SlotSpec*> specs = {&slot_velmoriadScreen};
    return specs;
}

const SlotSpec* find(Text id) {
    const auto found = std::ranges::find(all(), id, &SlotSpec::id);
    return found == all().end() ? nullptr : *found;
}

// `line` counts from 1, and `lines.boxes` must have two columns, left and right, even if one is
// empty.
Area linePlace(const SlotSpec& spec, int line) {
    constexpr double thickness = 12;
    const auto&      lines = spec.lines;
    const auto&      reel = spec.reel;
    const auto       boxed = [&](std::size_t column) { return std::ranges::count(lines.boxes[column], line) > 0; };

    const double left = boxed(0) ? lines.left : reel.at.x;
    // Without a box on the right, the picture ends at the edge of the fifth column: with reels at
    // 100, a pitch of 150 and cells 140 wide, at 100 + 600 + 140 = 840.
    const double right = boxed(1) ? lines.right : reel.at.x + 4 * reel.pitch.x + reel.cell.width;
    const double top = lines.y[static_cast<std::size_t>(line - 1)];
    // Rows count from 1 at the top, so the largest number is the lowest cell.
    const int    lowest = std::ranges::max(payLines[line - 1]);
    const double middle = reel.at.y + (lowest - 1) * reel.pitch.y + reel.cell.height / 2;
    // With `middle` at 470 and `top` at 164, the height is 470 + 6 - 164 = 312. A flat line may
    // come out thinner than its stroke, hence the minimum of 12.
    return {left, top, right - left, std::max(thickness, middle + thickness / 2 - top)};
}

namespace {

void addLines(Assets& assets, const SlotSpec& spec) {
    for (int line = 1; line <= spec.lines.count; ++line) {
        const auto place = linePlace(spec, line);
        assets.add(Asset::picture, numbered(spec.lines.picture, line), {place.width, place.height});
        assets.add(Asset::clip, numbered(spec.lines.box, line), spec.lines.boxSize);
        // A negative `lineX` widens the frame on both sides: -4 makes it 148 wide for a cell of
        // 140.
        assets.add(Asset::clip, numbered(spec.winFrame.line, line),
                   {spec.reel.cell.width - 2 * spec.winFrame.lineX, spec.reel.cell.height});
    }
}

void addSounds(Assets& assets, const SlotSpec& spec) {
    assets.addNumbered(Asset::sound, spec.reel.scatterSound, 5);
    assets.add(Asset::sound, spec.reel.landSound);
    assets.add(Asset::sound, spec.reel.lastSound);
    assets.add(Asset::sound, spec.guide.music);
    for (const auto& win : spec.winSounds) assets.add(Asset::sound, win.sound);
    for (const auto& cue : spec.cues) {
        // Cues that take their sound from elsewhere add nothing to the game's pack.
        if (cue.from == Media::Game) assets.addNumbered(Asset::sound, cue.sound, spec.lines.count);
    }
}

// A role missing here is packed as a plain picture, as `lineCount` and `bet` are, although they
// stand between buttons.
bool isButton(Role role) {
    switch (role) {
        case Role::lineMinus:
        case Role::linePlus:
        case Role::betMinus:
        case Role::betPlus:
        case Role::automatic:
        case Role::spin: return true;
        default: return false;
    }
}

}  // namespace

std::vector<Asset> assetsOf(const SlotSpec& spec) {
    Assets assets;
    for (const auto& symbol : spec.symbols) {
        assets.add(Asset::picture, symbol.picture, spec.reel.cell);
        assets.add(Asset::clip, symbol.clip, spec.reel.cell);
    }
    addLines(assets, spec);
    for (const auto& element : spec.scene) isButton(element.role) ? assets.addButton(element.art) : assets.add(element.art);
    // `gamble` and `stop` aren't taken from the scene, as they only replace other buttons there,
    // so they are added by hand.
    for (const auto& art : {spec.gamble, spec.stop, spec.total.button, spec.guide.back, spec.guide.backward,
                            spec.guide.forward}) {
        assets.addButton(art);
    }
    for (const auto& art : {spec.free.view, spec.total.frame, spec.doubleUp.background}) assets.add(art);
    assets.add(Asset::clip, spec.free.intro, spec.free.introSize);
    assets.addNumbered(Asset::picture, spec.guide.page, spec.guide.pages, {960, 570});
    for (const auto font : {Text("bonusFont"), spec.free.viewFont, spec.total.font}) assets.add(Asset::font, font);
    addSounds(assets, spec);
    return assets.list;
}

}  // namespace slots

#include "client/widget/slot/games/slot_tavrenic_bonusReelPanel.h"

#include "client/assets.h"
#include "client/widget/put.h"
#include "client/widget/slot/parts.h"
#include "client/widget/slot/SlotCues.h"
#include "records/slots/games/slot_tavrenic.h"

namespace tavrenic = slots::tavrenic;

namespace {

const slots::ReelSpec reelRule{
    .pitch = {tavrenic::rolled.width, tavrenic::rolled.height}, .cell = tavrenic::rolled, .gain = 10};
constexpr Spot firstReel{14, 38};
// Times in seconds. `starts` and `stops` have one for each reel.
constexpr double opens = 0.5, rollsAfter = 1, blinkEach = 0.3;
constexpr double starts[] = {0.2, 0.4, 0.8}, soundAfter = 0.2, resultAfter = 1.4, stops[] = {1, 1.5, 2};

Reel::Pictures picturesOf(const std::vector<std::string>& codes) {
    Reel::Pictures pictures;
    for (const std::string& code : codes) {
        const Texture picture = assets.gameAssetsManager.texture(std::string(tavrenic::rolledPicture) + code);
        pictures[code] = {picture, picture};
    }
    return pictures;
}

}  // namespace

slot_tavrenic_bonusReelPanel::slot_tavrenic_bonusReelPanel(int sign, const std::vector<std::string>& codes,
                                                           std::vector<std::string> result, Done rested)
    : pictures(picturesOf(codes)),
      codes(codes),
      result(std::move(result)),
      rested(std::move(rested)),
      rolling(scope(), everyTick, 0, [this] {
          for (StripReel* reel : reels) reel->spinning();
      }) {
    putArt(*this, tavrenic::reelGround, firstReel);
    for (int number = 0; number < std::ssize(stops); ++number) {
        reels.push_back(&make<StripReel>(reelRule, 1, pictures, columnOf(codes.front()), 4 * number));
        reels.back()->at(firstReel.x + number * tavrenic::rolled.width, firstReel.y);
    }
    const std::string frame = tavrenic::ofSign(tavrenic::reelFrame.key, sign);
    putArt(*this, {frame, tavrenic::reelFrame.width, tavrenic::reelFrame.height}, {});
    redLine = &putArt(*this, tavrenic::redLine, {7, 96});
    redLine->visible(false);
}

void slot_tavrenic_bonusReelPanel::build() {
    const double height = tavrenic::reelFrame.height;
    clipRect(Rect{0, 0, double(tavrenic::reelFrame.width), 0});
    Clock& motion = scope().clock();
    motion.tween(*this, opens, {{Property::clipHeight, height}}, {.done = [this] { clipRect({}); }});
    motion.after(rollsAfter, [this] { rollSymbol(); });
}

// Returns a column whose symbols begin with `code`.
slots::Column slot_tavrenic_bonusReelPanel::columnOf(const std::string& code) const {
    std::vector<std::string> ring{code};
    ring.insert(ring.end(), codes.begin(), codes.end());
    return {std::make_shared<const std::vector<std::string>>(std::move(ring)), 0};
}

void slot_tavrenic_bonusReelPanel::rollSymbol() {
    Clock& motion = scope().clock();
    rolling.start();
    for (std::size_t i = 0; i < reels.size(); ++i) motion.after(starts[i], [reel = reels[i]] { reel->spinReel(); });
    motion.after(soundAfter, [] { playEffect(tavrenic::rollSound); });
    motion.after(resultAfter, [this] {
        for (std::size_t i = 0; i < reels.size(); ++i) {
            const bool last = i + 1 == reels.size();
            reels[i]->spinStop(columnOf(result[i]), stops[i], {}, last ? rested : Done([] {}));
        }
    });
}

void slot_tavrenic_bonusReelPanel::blinkRedLine() {
    redLine->visible(true);
    scope().clock().after(
        blinkEach, [this] { redLine->visible(!redLine->visible()); }, 0);
}

void slot_tavrenic_bonusReelPanel::wildChange(std::string_view from, const std::string& to, Done changed) {
    Done once = scope().once(std::move(changed));
    bool smokes = false;
    for (std::size_t i = 0; i < reels.size(); ++i) {
        if (result[i] != from) continue;
        const auto [width, height] = tavrenic::smoke.size;
        const Area cloud{tavrenic::rolled.width * double(i) - 22, -50, width, height};
        putOnce(*this, tavrenic::smoke, cloud, scope().clock(), once);
        reels[i]->showAtOnce(columnOf(to));
        smokes = true;
    }
    if (!smokes) once();
}

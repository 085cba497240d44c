/*
 * Builds the stage of a bonus in which covers are opened to show prizes, and lists its assets.
 * `coversAt` turns middle points into covers; `usualStage` takes covers and kinds of prizes, and
 * fills in the pictures, texts and places. `assetsOf` then collects what the finished spec names,
 * and `kindOf` finds a kind of prize in it.
 */
#include "records/slots/RevealSpec.h"

namespace slots {

// The result points into `prizes`, so it must not be kept after that vector changes. It is null if
// no entry matches.
const PrizeKind* RevealSpec::kindOf(Name kind) const {
    const auto found = std::ranges::find(prizes, kind, &PrizeKind::kind);
    return found == prizes.end() ? nullptr : &*found;
}

// `covers` must not be empty, because the first one sets the size of the burst. The places are
// laid out for one or two kinds of prizes.
RevealSpec usualStage(Name font, int picks, std::vector<Cover> covers, std::vector<PrizeKind> prizes) {
    const auto figures = [&](Area at, int size) { return Caption{.at = at, .size = {size}, .side = Side::Centre, .font = font}; };
    const bool alone = prizes.size() == 1;
    for (int place = 0; PrizeKind& prize : prizes) {
        const bool games = prize.kind == winsGames, times = prize.kind == winsTimes;
        prize.picture = {games ? "bonus_games" : times ? "bonus_times" : "bonus_money", 132, 92};
        prize.form = "+#";
        prize.sound = "bonus_prize";
        prize.tallyForm = prize.resultForm = times ? "x#" : "#";
        // Two tallies stand at x = 26 and x = 774, each 26 from an edge of the 960 wide back, as
        // 774 + 160 = 934. A single one takes the right place.
        prize.tally = figures({alone || place > 0 ? 774. : 26., 36, 160, 42}, 38);
        // A single result is centred on the 620 wide panel: 120 + 380 / 2 = 310. Two results begin
        // at 52 and 328.
        prize.result = figures(alone ? Area{120, 124, 380, 80} : Area{52 + 276. * place, 124, 240, 80}, 60);
        ++place;
    }
    // This has to be read before `covers` is moved into the result. A first cover 150 wide gives a
    // burst of 300 by 300.
    const double burst = covers.front().at.width * 2;
    return {.back = {"bonus_bg", 960, 570},
            .picks = picks,
            .covers = std::move(covers),
            .coverRate = 8,
            .hints = {{{"bonus_tip", 500, 80}, {230, 8}}},
            .opening = {.clip = "bonus_burst_", .rate = 16, .size = {burst, burst}, .sound = "bonus_pick"},
            .prizes = std::move(prizes),
            .number = figures({-56, -36, 112, 48}, 44),
            .rest = {.after = 1, .each = 0.15, .coverAlpha = 0.55, .prizeAlpha = 0.7},
            .result = {.panel = {"bonus_result", 620, 340}, .button = {"btn_continue", 200, 70}, .buttonAt = {210, 238},
                       .sound = "bonus_end"}};
}

std::vector<Cover> coversAt(Extent size, const std::vector<Spot>& middles, int looks) {
    constexpr Name closed[] = {"bonus_cover1_", "bonus_cover2_", "bonus_cover3_", "bonus_cover4_", "bonus_cover5_", "bonus_cover6_"};
    constexpr Name opened[] = {"bonus_opened1_", "bonus_opened2_", "bonus_opened3_", "bonus_opened4_", "bonus_opened5_", "bonus_opened6_"};
    std::vector<Cover> covers;
    for (const auto [x, y] : middles) {
        // The looks repeat in turn: with 3 looks, the fourth cover gets the first look again. The
        // clamp keeps the divisor above 0 and the index inside both arrays.
        const auto look = std::ssize(covers) % std::clamp<int>(looks, 1, std::size(closed));
        // The prize's offset is 0.36 of the height, but at most 530 - y. For a height of 200 that
        // is 72, or only 50 if the middle is at y = 480.
        covers.push_back({{x - size.width / 2, y - size.height / 2, size.width, size.height}, closed[look], opened[look],
                          // The prize stands low, so that it doesn't hide the opened cover.
                          {0, std::min(size.height * 0.36, 530 - y)}, 0.9});
    }
    return covers;
}

std::vector<Asset> assetsOf(const RevealSpec& spec, const std::vector<Opening>& more) {
    AssetList assets;
    for (const Art& art : {spec.back, spec.result.panel}) assets.add(art);
    assets.addButton(spec.result.button);
    for (const Hint& tip : spec.hints) assets.add(tip.art);
    for (const Cover& cover : spec.covers) {
        const Extent size{cover.at.width, cover.at.height};
        // A closed cover is a clip if its name ends with an underscore, otherwise a still picture.
        assets.add(cover.look.ends_with('_') ? Asset::clip : Asset::picture, cover.look, size);
        assets.add(Asset::clip, cover.opened, size);
    }
    std::vector<Opening> openings = more;
    openings.push_back(spec.opening);
    for (const Opening& opening : openings) {
        assets.add(Asset::clip, opening.clip, opening.size);
        assets.add(Asset::sound, opening.sound);
    }
    for (const PrizeKind& prize : spec.prizes) {
        for (const Art& art : {prize.picture, prize.missed}) {
            // A key with '#' is only a pattern for numbered names, so it isn't added itself; the
            // next line adds a picture for each value.
            if (art.key.find('#') == Name::npos) assets.add(art);
            for (const int value : prize.values) assets.add({numbered(art.key, value), art.width, art.height});
        }
        assets.add(Asset::sound, prize.sound);
        for (const Caption& caption : {prize.tally, prize.result}) assets.add(Asset::font, caption.font);
    }
    assets.add(Asset::font, spec.number.font);
    for (const Name sound : {spec.rest.sound, spec.result.sound}) assets.add(Asset::sound, sound);
    return assets.list;
}

}  // namespace slots

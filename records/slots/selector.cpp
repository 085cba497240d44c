/*
 * Builds the base record for slots with selectable lines and offers tools to change it.
 * selectorSlot fills the record from its id, and hiddenLogoSlot alters a copy of that. The tools
 * for cues, win sounds and readouts search lists that are already filled, so they must run after
 * the model has been made, and placeReadouts after the scene has been set. Names of sounds and
 * pages come from named, whose store of texts is the one state the functions share.
 */
#include "records/slots/selector.h"

#include <set>

namespace slots {

FreeCounterSpec selectorCounter() {
    // The pack builder draws this font's digits flatter than usual, so that they fit above the reels when the counter
    // has moved there.
    const Caption number{.at = {380, 245, 200, 150}, .size = {125}, .side = Side::Centre, .font = "HkSpinNumLow"};
    // Picture and number have the same middle: 80 + 800 / 2 = 380 + 200 / 2 = 480 across, and 170
    // + 300 / 2 = 245 + 150 / 2 = 320 down. Move them together.
    return {.games = {{"freeSpin", 800, 300}, {80, 170}, number}, .retreatsTo = {480, 150}};
}

// The amount is centred under the title, as 90 + 460 / 2 = 320 is half of 640. Its area starts at
// 146 and reaches far below the title's height of 170.
TotalWinSpec selectorTotal() {
    return {.frame = {"totalWin", 640, 170},
            .total = {.at = {90, 146, 460, 300}, .size = {200}, .side = Side::Centre, .font = "HkSpinNum"},
            .seconds = 3,
            .middle = {480, 129}};
}

namespace {

// Reads nothing but the id, so it can be called while the record is still being filled. A paid
// spin stops everything; the free spin leaves that argument out, because stopping everything would
// also end the music begun at Event::freeMusic.
std::vector<Cue> selectorCues(const SlotSpec& game) {
    const Name start = named(game, "startSpin"), turning = named(game, "spinning");
    return {commonClick(Event::click), commonClick(Event::lineUp), commonClick(Event::lineDown),
            spinOf(Event::spin, start, turning, Stop::everything),
            {Event::landed, "", Stop::effects},
            {Event::drawFailed, "", Stop::effects},
            commonCount(Stop::nothing),
            countEnds,
            jackpotFanfare,
            {Event::cashCounted, "", Stop::effects},
            musicOf(Event::freeMusic, named(game, "freeSpin_bgMusic")),
            spinOf(Event::freeSpin, start, turning),
            {Event::freeTotal, "", Stop::effects},
            {Event::totalCounted, "", Stop::effects},
            {Event::freeOver, "", Stop::music}};
}

}  // namespace

SlotSpec selectorSlot(Name id) {
    // The id must be in place first, since named puts it at the front of the names below.
    SlotSpec game{.id = id};
    game.lines = {.count = 20, .picture = "line_#", .left = 110, .right = 850,
                  .box = "no#_", .boxSize = {60, 34}, .boxX = {50, 850}, .boxY = 157, .boxPitch = 42, .boxes = sidedBoxes,
                  .frames = {.allAtEntry = false}, .shapes = sidedShapes};
    game.reel = {.at = {129, 165}, .pitch = {142, 132}, .cell = {132, 132},
                 .scatterSound = named(game, "scatter#"), .landSound = named(game, "stopSpin"), .lastScatterFrom = 3,
                 .slowedBy = {scatter}, .slowSound = named(game, "scatterLoop"), .runIn = longGlide};
    game.winFrame = {.line = "frame#_", .outlined = false, .lit = false};
    game.winSounds = {{.fact = Fact::scatters, .least = 3, .sound = named(game, "scatterTrigger")},
                      {.fact = Fact::won, .symbols = {wild}, .sound = named(game, "wildWin")},
                      {.fact = Fact::stakes, .least = 20, .sound = named(game, "bigWin")},
                      mediumWin(game), {.sound = named(game, "smallWin")}};
    game.cues = selectorCues(game);
    game.free = {.award = 10, .counter = selectorCounter(), .sweeps = false, .keepsLogo = true};
    game.total = selectorTotal();
    game.guide = {.page = named(game, "gameGuide#"), .pages = 4, .back = {"btn_return", 200, 56},
                  .backward = {"btn_previous", 260, 56}, .forward = {"btn_forward", 260, 56}, .backInMiddle = true, .margin = 110};
    game.payLineY = 140;
    game.steps = {Step::awards, Step::beforeWins, Step::wins, Step::openFree, Step::firstPass, Step::collect, Step::payJackpot, Step::fillTotal};
    return game;
}

SlotSpec hiddenLogoSlot(Name id) {
    SlotSpec game = selectorSlot(id);
    const Name scatters = named(game, "scatterWin");
    game.free.keepsLogo = false;
    // Three scatters in a free game miss the first rule, which is heard in paid spins, but meet
    // the second, which asks for two.
    game.winSounds = {{.fact = Fact::scatters, .least = 3, .sound = named(game, "scatterTrigger"), .heard = Heard::inPaid},
                      {.fact = Fact::scatters, .least = 2, .sound = scatters},
                      {.fact = Fact::won, .symbols = {wild}, .sound = named(game, "wildWin")},
                      mediumWin(game),
                      {.sound = named(game, "smallWin")}};
    return game;
}

// The set owns the texts. Its elements keep their addresses when others are added and none is
// removed, so a returned Name stays valid; a repeated ending yields the stored text. Being local,
// the set is created at the first call, so records built before main can use it.
Name named(const SlotSpec& game, Name ending) {
    static std::set<std::string> names;
    return *names.insert(std::string(game.id).append("_").append(ending)).first;
}

void replaceCues(SlotSpec& game, const std::vector<Cue>& cues) {
    // Erasing comes before adding, so several new cues for one event all survive, as letSoundsEnd
    // needs. A cue for an event that had none is simply added.
    std::erase_if(game.cues, [&](const Cue& cue) { return std::ranges::count(cues, cue.event, &Cue::event) > 0; });
    game.cues.insert(game.cues.end(), cues.begin(), cues.end());
}

// The rule must exist, because the result of the search is dereferenced as it is. Don't keep the
// reference while adding or removing win sounds.
WinSound& soundNamed(SlotSpec& game, Name ending) { return *std::ranges::find(game.winSounds, named(game, ending), &WinSound::sound); }

// Needs a rule that names the wild. The first one found becomes the rule for free games, and the
// paid rule goes in before it. The overwriting has to come first, since the insertion invalidates
// the iterator.
void soundWildWins(SlotSpec& game, Name paid, Name free, int paidTimes, int freeTimes) {
    const auto rule = std::ranges::find_if(game.winSounds, [](const WinSound& sound) { return std::ranges::count(sound.symbols, wild) > 0; });
    *rule = {.fact = Fact::won, .symbols = {wild}, .sound = named(game, free), .times = freeTimes};
    game.winSounds.insert(rule, {.fact = Fact::won, .symbols = {wild}, .sound = named(game, paid), .times = paidTimes,
                                 .heard = Heard::inPaid});
}

// The upper limit meets the lower limit of selectorSlot's rule for big wins, so change the two 20s
// together.
WinSound mediumWin(const SlotSpec& game) {
    return {.fact = Fact::stakes, .least = 10, .sound = named(game, "mediumWin"), .below = 20};
}

std::vector<Symbol> withLetters(std::vector<Symbol> symbols, Name codes, const std::vector<Name>& pictures) {
    constexpr Name usual[] = {"icon_A", "icon_K", "icon_Q", "icon_J", "icon_10", "icon_9"};
    for (std::size_t i = 0; i < codes.size(); ++i) symbols.push_back(blinking(codes.substr(i, 1), pictures.empty() ? usual[i] : pictures[i]));
    return symbols;
}

void placeReadouts(SlotSpec& game, const Readouts& readouts) {
    const auto place = [&](Caption& caption, Role role, Area at, int size) {
        const auto picture = std::ranges::find(game.scene, role, &Element::role);
        // A readout whose picture isn't in the scene keeps its old place and size. Otherwise the
        // picture's corner is subtracted: a text at x = 300 over a picture at x = 284 gets x = 16.
        if (picture == game.scene.end()) return;
        caption.at = {at.x - picture->at.x, at.y - picture->at.y, at.width, at.height};
        caption.size = {size};
    };
    place(game.bar.lines, Role::lineCount, readouts.lines, readouts.selectedSize);
    place(game.bar.bet, Role::bet, readouts.bet, readouts.selectedSize);
    place(game.bar.total, Role::win, readouts.total, readouts.totalSize);
    place(game.bar.win, Role::win, readouts.win, readouts.winSize);
}

std::vector<Meter> metersAt(Area grand, Area major, Area minor) {
    // The plate leaves 10 on either side, 25 above for the name and 9 below. An amount of 300 by
    // 50 at (330, 70) gets a plate of 320 by 84 at (320, 45).
    const auto plated = [](Meter meter, Name plate) {
        meter.plate = {plate, int(meter.at.width) + 20, int(meter.at.height) + 34};
        meter.plateAt = {meter.at.x - 10, meter.at.y - 25};
        return meter;
    };
    return {plated({Role::grand, grand}, "jackpot"), plated({Role::major, major}, "major"),
            plated({Role::minor, minor}, "minor")};
}

}  // namespace slots

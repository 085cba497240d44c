// Judges running lights, the shows in which a light stops at the lamps that win. Those lamps must be the reply's, and a
// battle must end as the round does.
#include "client/assets.h"
#include "client/screens/board/replies.h"
#include "client/widget/board/lights/Arena.h"
#include "client/widget/board/lights/FightSlot.h"
#include "client/widget/board/lights/Journey.h"
#include "client/widget/board/lights/LampRing.h"
#include "client/widget/board/lights/ResultPlate.h"
#include "tour/boards/BoardPlay.h"

#include <algorithm>
#include <set>

namespace {

// Gathers evidence tick by tick and leaves the verdict on the whole show to ended(). Stops are
// recorded once each, moments are counted in ticksOf, and titled and explained stay true once set,
// because a caption may be gone before the show is over. Scenes without an Arena skip the checks
// of the battle.
class LightWatcher : public ShowWatcher {
public:
    // The LampRing must already be in the world, as its pointer is dereferenced here, while the
    // Arena may be missing and stays null. kind reads result, so result has to be declared before
    // it.
    LightWatcher(BoardPlayer& player, const boards::LightSpec& light, const Json& reply)
        : player(player),
          light(light),
          stakes(stakesIn(reply.at("game"))),
          result(reply.at("game").at("result")),
          kind(result.at("wintype")),
          ring(*player.world.find<boards::LampRing>()),
          arena(player.world.find<boards::Arena>()) {}

    void tick(const SavePicture& savePicture) override {
        // Counts the ticks on which a moment holds, not the ticks since it began. The picture is
        // taken once, when the count equals `after`. A moment that isn't reached gets no key, so
        // ended() can ask with contains() whether it came at all.
        const auto first = [&](const std::string& moment, bool reached, int after) {
            if (reached && ++ticksOf[moment] == after) savePicture(moment);
        };
        // ring.won() is read on every tick and known lamps are skipped, so stops keeps the order
        // of winning that ended() compares with the reply.
        for (const int lamp : ring.won())
            if (std::ranges::count(stops, lamp) == 0) stops.push_back(lamp);
        first("running", true, 110);
        // "running" is counted on every tick, so the rings are judged exactly once, on tick 110.
        if (ticksOf["running"] == 110) judgeRings();
        first("special", !stops.empty() && kind != "normal", 200);
        if (const Node* plate = player.world.find<boards::ResultPlate>()) {
            for (const std::string symbol : result.at("winlight"))
                must(player.seesPicture(*plate, boards::named(boards::lampPicture, symbol)),
                     "the plate lacks " + symbol);
            // The odds are only demanded if a single symbol has won. Odds of 5 in the reply must
            // appear as "x5" on the plate.
            const std::string odds = "x" + result.at("winodds").dump();
            must(result.at("winlight").size() > 1 || player.world.sees(odds, in(*plate)),
                 "the plate doesn't show " + odds);
            // Comparing both truths demands the mark of the winning side and also forbids the
            // marks of the other two.
            for (const auto& [side, mark] : {std::pair{"B", "banker"}, {"P", "player"}, {"T", "tie"}})
                must(player.seesPicture(*plate, mark) == (result.at("winbtp") == side), "the plate names another side");
            first("result", true, 40);
            if (ticksOf["result"] == 40 && arena) judgeReels();
        }
        if (kind != "normal") titled |= player.seesPicture(*player.game().show, "title_" + kind);
        if (arena && shown(*arena, std::string(boards::journey::jackpot.key)))
            must(player.world.sees(player.world.written(numberOf(result.at("jackpotamt"))), in(*arena)),
                 "another jackpot is shown than was won");
        if (kind == "multiplier") explained |= player.world.sees("x" + result.at("multiplier").dump());
        // With one first lamp and two further ones the text looked for is "+2".
        if (kind == "multiwin") explained |= player.world.sees("+" + std::to_string(further()));
        // An announcement exists only for a JourneySpec. Its caption is looked for in the arena,
        // which therefore has to be there whenever announced() finds something.
        if (const auto* announcement = announced(); announcement && !explained)
            explained = shown(*arena, std::string(announcement->caption));

        const boards::Actor* boss = arena ? arena->actor(boards::Who::boss) : nullptr;
        first("versus", arena && arena->actor(boards::Who::hero) && arena->actor(boards::Who::hero)->alpha() == 0, 90);
        // Without a boss the last foe and poses are kept, and foe stays empty if none ever came.
        // judgeBattle() relies on that.
        if (!boss) return;
        foe = boss->fighter.code;
        bossPose = boss->pose();
        heroPose = arena->actor(boards::Who::hero)->pose();
        first("attack", bossPose == "cast", 50);
        first("ultimate", bossPose == "lose" || heroPose == "lose", 10);
        // By the tick on which the first lamp has won, the boss must already be in its "win" or
        // "lose" pose.
        must(stops.empty() || bossPose == "lose" || bossPose == "win", "the light stops while they fight");
    }

    void ended() override {
        // The first stop is compared for every kind, the further ones by kind: all_light only
        // needs as many stops as there are lamps, which suffices because stops has no duplicates.
        // all_red and all_green ignore the order, and all other kinds need the same lamps in the
        // same order.
        const std::vector<int> drawn = winningLamps(result.at("winpos"));
        must(!stops.empty() && stops.front() == drawn.front(), "the light stops on the wrong lamp");
        if (kind == "all_light")
            must(stops.size() == light.lamps.size(), "not all lamps have won");
        else if (kind == "all_red" || kind == "all_green")
            must(std::set(stops.begin(), stops.end()) == std::set(drawn.begin(), drawn.end()), "other lamps have won");
        else
            must(stops == drawn, "the further stops aren't the server's");
        must(titled || kind == "normal", kind + " isn't announced");
        // With an arena every kind needs the plate. Without one, only "normal" and "jackpot" do.
        must(ticksOf.contains("result") || (!arena && kind != "normal" && kind != "jackpot"), "the result isn't shown");
        // With an arena an explanation is due if the journey has an announcement for this kind.
        // Without one it is due for "multiplier" and "multiwin", whose texts tick() looks for.
        must(explained || (arena ? !announced() : kind != "multiplier" && kind != "multiwin"),
             kind + " isn't explained");
        must(!announced() || player.world.hears(kind == "jackpot" ? "jackpotS" : kind), kind + " isn't called out");
        if (arena) judgeBattle(), judgeLand();
        // The voices that name the side and the symbol are only expected in an arena, and not for
        // a jackpot.
        if (!arena || kind == "jackpot") return;
        const std::string side = result.at("winbtp"), voice = side == "B" ? "banker" : side == "P" ? "player" : "tie";
        must(player.world.hears("result_" + voice) && player.world.hears(textOf(result.at("normal_winlight"))),
             "another result is called out");
    }

    // The winning side is a betting box of its own, so it is added to the symbols that won.
    std::vector<std::string> winners() const override {
        auto boxes = boards::textsOf(result.at("winlight"));
        boxes.push_back(result.at("winbtp"));
        return boxes;
    }

private:
    // An object lists the further lamps under "bonus", whereas an array also holds the first one:
    // [5, 9, 12] gives 2. The array must not be empty, as the unsigned subtraction would wrap.
    std::size_t further() const {  // lamps that win after the first
        const Json& winpos = result.at("winpos");
        return winpos.is_object() ? winpos.at("bonus").size() : winpos.size() - 1;
    }

    // Returns null if the scene is no journey or the journey has no entry for this kind. The
    // pointer leads into light, so it is valid only as long as the spec is.
    const boards::Announcement* announced() const {
        const auto* journey = std::get_if<boards::JourneySpec>(&light.scene);
        if (!journey) return nullptr;
        const auto found = std::ranges::find(journey->announcements, kind, &boards::Announcement::kind);
        return found == journey->announcements.end() ? nullptr : &*found;
    }

    void judgeRings() const {
        for (const boards::BetBox* box : player.game().board->boxes()) {
            const std::string symbol = boards::named(boards::lampPicture, box->box.id);
            // Boxes without a lamp picture have nothing to compare on the ring and are skipped
            // before their texture is asked for.
            if (!assets.gameAssetsManager.has(symbol)) continue;
            // Lamps are matched by texture, so each visible lamp with the symbol of a box is
            // judged, whether or not the player has a stake there.
            eachVisible<Image>(ring, [&, picture = assets.gameAssetsManager.texture(symbol)](const Image& lamp) {
                if (lamp.texture() == picture) judgeRing(player, lamp, numberOf(field(stakes, box->box.id)) > 0);
            });
        }
    }

    void judgeReels() const {
        // The reels are every second child of the slot's last child: the first three foes are
        // compared with children 0, 2 and 4.
        const Node& window = *player.world.find<boards::FightSlot>()->children().back();
        for (std::size_t reel = 0; const Json& foe : result.at("fightslot"))
            must(player.seesPicture(*window.children()[2 * reel++],
                                    numbered(boards::journey::slotSymbol.key, foe.get<int>())),
                 "the reels have stopped on other foes");
        const std::string side = result.at("winbtp");
        must(player.world.shows(side == "B"   ? "banker"
                                : side == "P" ? "player"
                                              : "tie",
                                within({750, 120, 100, 100})),
             "another side is marked beside the ring");
    }

    void judgeBattle() const {
        const std::vector<int> reels = result.at("fightslot");
        // The set drops equal numbers, so 2, 2, 2 leaves one entry and a foe must come, while 1,
        // 2, 2 leaves two and none may.
        if (std::set(reels.begin(), reels.end()).size() > 1)
            return must(foe.empty(), "a foe comes though the reels differ");
        // Reels count bosses from 1 and the vector from 0, so a reel of 3 means bosses[2].
        must(foe == std::get<boards::JourneySpec>(light.scene).bosses[std::size_t(reels[0] - 1)].code,
             "the wrong foe comes");
        must(kind == "normal" ? bossPose == "win" && heroPose == "lose" : bossPose == "lose",
             "the wrong one wins the battle");
    }

    void judgeLand() const {
        const Node& strip = *player.world.find<boards::Journey>()->children().front()->children().front();
        const double before = strip.x();
        // Moves the world on by one tick to measure the speed of the strip. Only a step of 5 or
        // more to the right fails.
        player.world.run(1. / ticksPerSecond);
        must(strip.x() - before < 5, "the land goes on rushing past the hero");
    }

    BoardPlayer& player;
    const boards::LightSpec& light;
    const Json stakes, result;
    const std::string kind;
    const boards::LampRing& ring;
    const boards::Arena* const arena;

    std::map<std::string, int> ticksOf;
    std::vector<int> stops;  // in the order in which they won
    std::string_view foe, bossPose, heroPose;
    bool titled = false, explained = false;  // the kind of the result was announced; what that kind means was shown
};

}  // namespace

// Returns lamps counted from 0, the first winner in front. The array form counts from 1, so
// is_array() subtracts 1 there and 0 from the object form: [5, 9] becomes 4, 9 - 1 = 8, but
// {"normal": 5, "bonus": [9]} stays 5, 9.
std::vector<int> winningLamps(const Json& winpos) {
    std::vector<int> lamps;
    if (winpos.is_object()) lamps.push_back(winpos.at("normal"));
    for (const int lamp : winpos.is_object() ? winpos.at("bonus") : winpos) lamps.push_back(lamp - winpos.is_array());
    return lamps;
}

// The watcher factory holds light by reference, so the spec must outlive the returned play.
BoardPlay playOf(const boards::LightSpec& light) {
    BoardPlay play{{"1", std::to_string(light.lamps.size()), "jackpot win"},
                   [&light](BoardPlayer& player, const Json& reply) {
                       return std::make_unique<LightWatcher>(player, light, reply);
                   }};
    for (const boards::Special& special : light.specials) play.outcomes.emplace_back(special.kind);
    if (const auto* journey = std::get_if<boards::JourneySpec>(&light.scene))
        for (int boss = 1; boss <= std::ssize(journey->bosses); ++boss)
            for (const char* kind : {"normal boss#", "threewin boss#"}) play.outcomes.push_back(numbered(kind, boss));
    return play;
}

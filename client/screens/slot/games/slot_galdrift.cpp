// Behind a gate the player turns tiles, which show the hero of the next free games. After these games the gate and new
// tiles follow, until the tiles show the fog thief.
#include "records/slots/games/slot_galdrift.h"

#include "client/assets.h"
#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/games/slot_galdrift_bonusGame.h"
#include "client/widget/slot/games/slot_galdrift_gate.h"
#include "client/widget/slot/games/slot_galdrift_heroes.h"

namespace galdrift = slots::galdrift;

class slot_galdriftScreen : public Slot {
public:
    using Slot::Slot;

private:
    struct Extras {  // the contents of an entry besides the reels
        HeroTurn turn;
        HeroPick pick;
    };
    const Extras& extras() const { return round.shown->own.as<Extras>(); }

    void furnish() override {
        playfield().lines.clear();  // lines are hidden until they win
        heroes.emplace(playfield());
        for (const auto& [button, sound] : galdrift::presses)
            playfield().bar.button(button).tapped.connect(scope(), [sound = sound] { playEffect(sound); });
    }

    // ---- reading a draw, entry after entry. The strips are those of the hero who was found last.

    std::string reelSet(const Json& entry, bool free) override {
        if (!free) stripHero = nullptr;
        return stripHero ? std::string(stripHero->id) : Slot::reelSet(entry, false);
    }

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        const Json& data = field(entry, "bonusdata");
        Extras extras{turnOf(data), {}};
        if (!result.bonus.empty()) {
            extras.pick = pickOf(data);
            if (extras.pick.next) stripHero = extras.pick.next;
        }
        result.own = std::move(extras);
        result.bonusAmount = 0;
        return true;
    }

    HeroTurn turnOf(const Json& data) const {
        HeroTurn turn{slots::countOf(field(data, "multiplier")), flagOf(field(data, "multiplier_changed"))};
        if (stripHero && stripHero->power == galdrift::Power::star)
            turn.wilds = {{galdrift::flyingColumn, galdrift::flyingRow}};
        if (!flagOf(field(data, "wild_boolean"))) return turn;
        for (int column = 1; column <= spec.grid.columns; ++column) {
            const Json& flags = listOf(field(data, "wildposition", std::to_string(column)));
            for (int row = 1; row <= std::min<int>(spec.grid.rows, int(flags.size())); ++row)
                if (flagOf(flags[std::size_t(row - 1)])) turn.wilds.push_back({column, row});
        }
        return turn;
    }

    static HeroPick pickOf(const Json& data) {
        HeroPick pick{.next = galdrift::heroNamed(textOf(field(data, "bonusgame"))),
                      .won = amountOf(field(data, "each_freegame_win"))};
        const int turned = slots::countOf(field(data, "number_of_pick"));
        for (const Json& id : listOf(field(data, "displaypick")))
            if (const galdrift::Face* face = galdrift::faceNamed(textOf(id)); face && std::ssize(pick.found) < turned)
                pick.found.push_back(face);
        return pick;
    }

    std::vector<ReelBoard::Stop> stopPlan(const slots::DrawResult& result) const override {
        std::vector<ReelBoard::Stop> plan = Slot::stopPlan(result);
        ReelBoard::Stop& last = plan.back();
        if (last.scattersBefore >= 3 && last.result.count(slots::scatter, spec.grid.rows) > 0)
            last.sound = galdrift::lastScatterSound;
        return plan;
    }

    // ---- results

    // In automatic play the sound that announces the heroes isn't played.
    bool fits(const slots::WinSound& sound) const override {
        const bool announced = mode() == Mode::manual && round.shown->freeSpins > 0;
        return (announced || sound.sound != galdrift::appearSound) && Slot::fits(sound);
    }

    void beforeWins(Done done) override {
        if (inFree()) heroes->frameWilds(extras().turn);
        done();
    }

    void showWins(Done done) override {
        Slot::showWins(std::move(done));
        const slots::WinSound* sound = round.shown->wins.empty() ? nullptr : winSound();
        if (!sound || sound->sound != galdrift::assembleFallSound) return;
        playfield().wins.scope().clock().after(2, [this] { announceAssembly(); });
    }

    void announceAssembly() {
        playEffect(galdrift::assembleSound);
        playTitle(playfield().frames.make<Node>(), galdrift::assembleTitle, [](Node& title) {
            title.scope().clock().tween(title, 1, {{Property::alpha, 0}}, {.done = [&title] { title.dispose(); }});
        });
    }

    // Plays a title in the middle of the stage.
    static void playTitle(Node& into, const galdrift::ScaledClip& art, std::function<void(Node&)> over) {
        const auto [width, height] = art.shown();
        Clip& clip = put(into, art, {480 - width / 2, 320 - height / 2, width, height}, into.scope().clock());
        clip.loops(false);
        clip.frameSeconds(clip.frames() - 1, 2);  // the last picture stays to be read
        clip.complete.connect(clip.scope(), [&into, over = std::move(over)] { over(into); });
    }

    // ---- from the gate to the tiles

    void playBonus(Done done) override {
        playfield().wins.cycle([] {}, true);
        after(round.shown->wins.empty() ? 1.5 : 2.5, [this, done = std::move(done)] {
            auto& scene = make<Node>();
            const auto changes = [this, &scene, done] {
                playEffect(galdrift::openSound);
                putArt(scene, galdrift::bonusGame.back, {playArea.x, playArea.y}).touchable(true);
                inFree() ? announceThief(scene, done) : announceHeroes(scene, done);
            };
            passGate(*this, playArea.y, {0.8, 1.5}, changes, [] {});
        });
    }

    void announceHeroes(Node& scene, Done done) {
        playTitle(scene.make<Node>(), galdrift::bonusTitle, [this, &scene, done = std::move(done)](Node& title) {
            title.dispose();
            playInTurn(galdrift::matchSound, galdrift::endsSound);
            Quad& veil = putVeil(scene);
            veil.y(playArea.y);
            veil.alpha(0.8);
            putArt(scene, galdrift::matchThree, {480 - galdrift::matchThree.width / 2.0, 130});
            const Art& button = galdrift::goOn;
            putButton(scene, button, {480 - button.width / 2.0, 545 - button.height / 2.0})
                .tapped.connect(scene.scope(), [this, &scene, done] {
                    assets.soundManager.stopAllDiffLoopSound();
                    playEffect(galdrift::clickSound);
                    scene.dispose();
                    turnTiles(done);
                });
        });
    }

    void announceThief(Node& scene, Done done) {
        assets.soundManager.stopAllBgMusic();
        playEffect(galdrift::appearSound);
        Node& first = putCentred(scene, galdrift::notDone, {480, 320});
        after(5, [this, &scene, &first, done = std::move(done)] {
            first.dispose();
            playEffect(galdrift::endsSound);
            putCentred(scene, galdrift::thiefComes, {480, 320});
            after(3, [this, &scene, done] {
                scene.dispose();
                turnTiles(done);
            });
        });
    }

    void turnTiles(Done done) {
        make<slot_galdrift_bonusGame>(extras().pick, [this, done = std::move(done)] {
            nextHero = extras().pick.next;
            heroFound = nextHero != nullptr;
            done();
        });
    }

    // ---- free games

    void openFree(Done done) override {
        Slot::openFree(std::move(done));
        welcome();  // while the bar comes in
    }

    void welcome() {
        if (std::exchange(heroFound, false) && freeGames->opened()) heroes->bringIn(*nextHero, freeGames->plate());
    }

    // If nothing was won, nothing is counted, since the sound of a count would end the sound of the hero's entrance.
    // Instead there is a pause before the hero's first game.
    void fillTotal(Done done) override {
        welcome();  // the hero who was found after the games of another
        heroes->whenThere([this, done = std::move(done)] {
            const bool first = nextHero && !round.shown->bonus.empty();
            if (freeGames->opened() && freeGames->owed() > 0) return freeGames->fillTotalBy(galdrift::intoBar, done);
            first ? after(1, done) : done();
        });
    }

    void reelsStart() override {
        if (!round.winsGoToTotal) nextHero = nullptr;
    }

    // Free games go on until the thief is found, whatever number of games is shown.
    bool freeGameFollows() const override { return nextHero; }

    void freeGameStarts() override {
        heroes->playTurn(round.draw.freeGames[std::size_t(round.played - 1)].own.as<Extras>().turn);
    }

    void closeFree(Done done) override {
        Slot::closeFree([this, done = std::move(done)] {
            heroes->leave();
            done();
        });
        playInTurn(galdrift::totalSound, galdrift::totalVoice);
    }

    static void playInTurn(Name first, Name then) { playWinSound({.also = first, .then = then}); }

    const galdrift::Hero* stripHero = nullptr;  // the hero whose strips belong to the entry that is being read
    const galdrift::Hero* nextHero = nullptr;   // the hero of the free games to come
    bool heroFound = false;                     // the next hero was found in the bonus stage that has just ended
    std::optional<slot_galdrift_heroes> heroes;
};

extern const SlotMaker slot_galdrift = slotOf<slot_galdriftScreen>;

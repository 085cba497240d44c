/*
 * Lets the player raise the bet by levels, which also choose the set of reels and the look of the
 * symbols. Wilds that come to rest send out bats and are counted in `wildCount`, which decides how
 * full the bowl looks until a jackpot or the end of free games sets it back to zero. A cash award
 * is played as a bonus: the bowl closes and shakes, the coin game follows, and only `payBonus`
 * shows the award itself. The layers and signals for all this are set up in `furnish`.
 */
#include "records/slots/games/slot_calomir.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/games/slot_calomir_batFlying.h"
#include "client/widget/slot/games/slot_calomir_bonusGame.h"
#include "engine/display/Stage.h"
#include "records/slots/celebration.h"

class slot_calomirScreen : public Slot {
public:
    using Slot::Slot;

private:
    using Role = slots::Role;

    void furnish() override {
        const Playfield& field = playfield();
        // The layers have to exist before `showLevel` and `showBowl` run, because both begin by
        // clearing theirs.
        const auto layer = [&](Node* below) { return &add(std::make_unique<Node>(), below); };
        levelIcons = layer(&field.reels), bowl = layer(&field.reels), plates = layer(&field.reels),
        bats = layer(&field.bar);
        showLevel();
        showBowl(1);
        field.bar.button(Role::level).tapped.connect(scope(), [this] { nextLevel(); });
        for (const Role role : {Role::level, Role::spin, Role::automatic})
            field.bar.button(role).tapped.connect(scope(), [this] { cues.cue(slots::Event::lineUp); });
        for (const Role role : {Role::betMinus, Role::betPlus})
            field.bar.button(role).tapped.connect(scope(), clickSound);
        field.reels.rests.connect(scope(), [this](slots::Cell at) { releaseBats(at.column); });
        field.wins.shownCellsChanged.connect(scope(),
                                             [this](const std::vector<slots::Cell>& cells) { layPlates(cells); });
    }

    // ---- levels

    bool decodeOwnSetup(const Json& game) override {
        // An entry that is missing becomes 0 and so makes the whole setup fail. After success
        // `betRow` holds a number from 1 to 10,000 for every level.
        constexpr Money most = 10'000;
        for (int each = 1; each <= slots::calomir::levels; ++each)
            betRow.push_back(amountOf(field(game, "betrow", std::to_string(each))).value_or(0));
        return std::ranges::all_of(betRow, [](Money stakes) { return stakes > 0 && stakes <= most; });
    }

    // Levels count from 1 and the list from 0. With 3 as the second entry, a stake of 5 at level 2
    // makes a bet of 15.
    Money totalBet() const override { return stake() * betRow[std::size_t(level - 1)]; }
    Json chosenBet() const override { return {{"betrow", level}}; }
    std::string reelSet(const Json&, bool free) override { return numbered(free ? "freespin#" : "normal#", level); }

    void nextLevel() {
        // Goes up by one and returns from the highest level to 1. The remainder is taken before
        // adding, so the level is never 0.
        level = level % slots::calomir::levels + 1;
        showLevel();
        showStake();
    }

    void showLevel() {
        using namespace slots::calomir;
        levelIcons->clear();
        // A level shows its own icon and those of all lower levels. The third icon stands two
        // pitches to the right of the first.
        for (int each = 1; each <= level; ++each)
            putArt(*levelIcons, {numbered(levelIcon.key, each), levelIcon.width, levelIcon.height},
                   {firstLevelIcon.x + levelIconPitch * (each - 1), firstLevelIcon.y});
    }

    // Symbols take the look of the new level only with a result. So after a draw that has failed, the reels look as
    // before.
    void land(const slots::DrawResult& result, Done done) override {
        shownLevel = level;
        for (const auto& treasure : slots::calomir::treasures) playfield().reels.updatePicture(treasure.at(level));
        // Reset before the landing begins, because the reels that come to rest during it set the
        // flag again.
        batsFlew = false;
        Slot::land(result, std::move(done));
    }

    // ---- bats and their bowl

    void releaseBats(int column) {
        // Every wild on the reel counts, but only one flight of bats starts, from the topmost
        // wild. With wilds in rows 2 and 3 the count rises by 2, and index 1 gives row 2 for the
        // bats.
        const std::vector<std::string> codes = playfield().reels.window()[std::size_t(column - 1)];
        const auto wild = std::ranges::find(codes, slots::wild);
        if (wild == codes.end()) return;
        wildCount += int(std::ranges::count(codes, slots::wild));
        batsFlew = true;
        playEffect(slots::calomir::batSound);
        bats->make<slot_calomir_batFlying>(slots::Cell{column, int(wild - codes.begin()) + 1});
    }

    void showBowl(int fullness) {
        using slots::calomir::bowlPlace;
        bowl->clear();
        put(*bowl, {numbered(slots::calomir::bowl.key, fullness), Media::Game}, bowlPlace);
    }

    // Replaces whatever the bowl shows with a clip that plays once. `done` hangs on its end, which
    // is how `playBonus` puts two clips in a row.
    void playOnBowl(const ClipArt& art, Done done) {
        bowl->clear();
        Clip& clip = put(*bowl, art, slots::calomir::bowlPlace, round.clock);
        clip.loops(false);
        clip.complete.connect(clip.scope(), std::move(done));
    }

    // ---- wins

    void showWins(Done done) override {
        // A count of 20 gives picture 2, and 40 gives picture 3. At any other count the bowl stays
        // as it is.
        if (wildCount == 20 || wildCount == 40) showBowl(1 + wildCount / 20);
        Slot::showWins([this, done = std::move(done)] {
            for (const slots::Cell cell : playfield().frames.markedCells()) flourish(cell);
            if (round.shown->freeSpins > 0) announceFreeGames();
            if (phase() == Phase::showingLines) holdSpin();
            // Only a free game in which bats flew but no line won gets an extra second, so that
            // the flight can be seen.
            if (!inFree() || !batsFlew || !round.shown->wins.empty()) return done();
            after(1, done);
        });
    }

    // In free games a big win is silent.
    const slots::WinSound* winSound() const override {
        const slots::WinSound* sound = Slot::winSound();
        return inFree() && sound->fact == slots::Fact::times ? nullptr : sound;
    }

    void flourish(slots::Cell cell) {
        for (const auto& [code, clip, rate, at] : slots::calomir::flourishes)
            if (round.shown->at(cell) == code)
                if (Node* frame = playfield().frames.replaceClip(cell, {}, rate))
                    put(*frame, ClipArt{clip, Media::Game, rate}, at, frame->scope().clock());
    }

    // The plates lie beneath the reels, and the won symbols blink upon them.
    void layPlates(const std::vector<slots::Cell>& cells) {
        // Called at each change of the shown cells, so the plates of the cells before must go
        // first. Only symbols that blink get a plate.
        plates->clear();
        for (const slots::Cell cell : cells) {
            const std::string& code = playfield().reels.shownAt(cell);
            const auto symbol = std::ranges::find(spec.symbols, code, &slots::Symbol::code);
            if (symbol == spec.symbols.end() || symbol->showing != slots::blinks) continue;
            const Area place = playfield().reels.cell(cell);
            put(*plates, {slots::calomir::wonPlate.key, Media::Game}, place);
            // Uses the level of the symbols on the reels. The player may have changed `level`
            // since they landed.
            if (const auto* gold = slots::calomir::goldAt(shownLevel, code))
                put(*plates, {slots::calomir::goldPlate(*gold), Media::Game}, place);
        }
    }

    void holdSpin() {
        PictureButton& spin = playfield().bar.button(Role::spin);
        spin.enabled(false);
        after(0.5, [this, &spin] {
            spin.enabled(true);
            stage()->shield(spin);  // a tap that was meant for STOP may still come
        });
    }

    void announceFreeGames() {
        Node& banner = putCentred(*bats, slots::calomir::freeBanner, {480, 320});
        popIn(banner, 1.5);
        // The banner lies on the layer of the bats, which isn't cleared here, so it removes itself
        // after 2.5 seconds.
        banner.scope().clock().after(2.5, [&banner] { banner.dispose(); });
    }

    // ---- the jackpot. It is this game's bonus: the player turns coins over, and only then the jackpot's overlay
    // appears.

    bool decodeOwn(const Json&, slots::DrawResult& result) override {
        // The bonus of this game depends on the award alone, so a bonus in the entry is dropped.
        result.bonus.clear();
        result.bonusAmount = 0;
        return true;
    }

    bool playsBonus() const override { return round.shown->award.kind == slots::Award::cash; }
    // While the coin game is still owed, the overlay is passed over here. `payBonus` calls the
    // base class for it later.
    void showAwards(Done done) override { round.bonusOwed ? done() : Slot::showAwards(std::move(done)); }

    void playBonus(Done done) override {
        const slots::Award award = round.draw.award;
        const auto& jackpots = slots::calomir::jackpots();
        const auto won = std::ranges::find(jackpots, slots::meterOf(award.code), &slots::calomir::Jackpot::meter);
        // An award that matches no jackpot meter skips the bowl and the coins.
        if (won == jackpots.end()) return done();
        playEffect(slots::calomir::bowlSound);
        const auto pick = [=, this] {
            bowl->clear();
            make<slot_calomir_bonusGame>(*won, award.amount, done);
        };
        playOnBowl(slots::calomir::bowlCloses, [this, pick] { playOnBowl(slots::calomir::bowlShakes, pick); });
    }

    void payBonus(Done done) override {
        // The jackpot empties the count, so the bowl starts to fill anew.
        wildCount = 0;
        Slot::showAwards([this, done = std::move(done)] {
            if (round.shown->wins.empty()) return done();  // without won lines the count has a pause of its own
            after(1, done);
        });
    }

    void closeFree(Done done) override {
        wildCount = 0;
        Slot::closeFree(std::move(done));
    }

    void roundOver() override {
        // The bowl is emptied between rounds only in manual play. In other modes it keeps its
        // look.
        if (mode() == Mode::manual) showBowl(1);
    }

    std::vector<Money> betRow;      // the number of stakes in the whole bet, for each level
    int level = 1, shownLevel = 1;  // the level of the bet, and the level whose symbols the reels show
    int wildCount = 0;              // the wilds that have landed since the last jackpot or free games
    bool batsFlew = false;          // the bats have flown in this spin
    Node *levelIcons = nullptr, *bowl = nullptr, *plates = nullptr, *bats = nullptr;
};

extern const SlotMaker slot_calomir = slotOf<slot_calomirScreen>;

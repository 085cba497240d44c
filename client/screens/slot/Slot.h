// The screen of the slot games: stakes, spins, and step by step what the server decided.
//
// It keeps the state, the requests and the order of the steps. A game's subclass overrides a step or a question, and
// only connects it to a mechanism, which gets the `playfield`.
#pragma once

#include "client/manager/jackpotManager.h"
#include "client/screens/AllGame.h"
#include "client/screens/slot/replies.h"
#include "client/widget/slot/doubleUp/DoubleUpPanel.h"
#include "client/widget/slot/FreeGames.h"
#include "client/widget/slot/GuidePager.h"

class Slot : public AllGame {
public:
    explicit Slot(const slots::SlotSpec&);

    // Only once the game has opened.
    const Playfield& playfield() const { return *parts; }
    Phase phase() const { return state.phase; }

protected:
    // ---- how a result is presented, free games included. A step that finds nothing to do is done at once.
    virtual void awards(Done);      // raises the overlays of jackpots and prizes
    virtual void beforeWins(Done);  // for what a game changes on the reels
    virtual void wins(Done);        // shows frames and the amount, and plays a sound
    virtual void handOver();        // after the wins, where no feature follows: the player may go on
    virtual void pass(Done);        // shows each won line once; then they go on being shown
    virtual void collect(Done);     // counts the win into the balance, where the record says so
    virtual void cash(Done);        // counts the jackpot
    virtual void bonus(Done);       // plays only the bonus stage, if one was won
    virtual void payBonus(Done);    // after a bonus stage: its amount joins the total, or is counted into the balance
    virtual void intro(Done);       // announces free games
    virtual void openFree(Done);    // brings in the bar or counter of free games
    virtual void fill(Done);        // counts what was won into the total of free games
    virtual void replay(Done);      // plays the free games
    virtual void closeFree(Done);   // counts the free games' total into the balance

    virtual void land(const slots::DrawResult&, Done);  // lets the reels land, before all steps of the result

    virtual void click(slots::Role) const { cues.cue(slots::Event::click); }  // the sound of SPIN or AUTO
    virtual void furnish() {}         // adds what is the game's own to the scene, once the rest stands
    virtual void showStake();         // shows stake and lines
    virtual void reelsStart() {}      // for a paid spin or a free game
    virtual void freeGameStarts() {}  // `round.played` tells which

    // ---- questions. An entry is the part of a reply that tells of one paid spin or free game.
    virtual std::string reelSet(const Json& entry, bool free);          // names the strips on which that spin plays
    virtual bool decodeOwn(const Json& entry, slots::DrawResult&);      // fills `own`; false: the draw is unreadable
    virtual bool decodeOwnTable(const Json& /*game*/) { return true; }  // false: the game can't open
    virtual Money totalBet() const { return stake() * opened.lines; }
    virtual Json chosenBet() const { return {{"betline", opened.lines}}; }  // what is sent besides stake and total
    virtual std::vector<ReelBoard::Stop> stopPlan(const slots::DrawResult&) const;
    virtual bool mayStop(const slots::DrawResult&) const { return true; }  // whether the player may hurry the reels
    virtual std::unique_ptr<DoubleUpPanel> doubleUpPanel(DoubleUpPanel::Host) const;
    virtual const slots::WinSound* winSound() const;  // the record's first that fits the shown result; null: none
    virtual bool fits(const slots::WinSound&) const;
    virtual bool freeGameFollows() const { return round.played < round.awarded; }
    virtual Controls controls(const SlotState& now) const { return controlsOf(now, spec.controls); }
    virtual bool covered(int column) const;              // whether the whole column is wild in this free game
    virtual double pause() const { return spec.pause; }  // seconds until the next automatic spin

    // Replays results that a draw brought along, each through all steps; works also within another replay. Before each
    // result `starts` prepares it, or returns false if there is none more; its reels turn for `pause` seconds before
    // they land.
    using Starts = std::function<bool(int number)>;
    void play(std::span<const slots::DrawResult> entries, double pause, Starts starts, Done);

    void after(double seconds, Done done) { round.queue.clock().after(seconds, std::move(done)); }
    void hushReels();  // half a second after the last reel has come to rest, where the result comes later
    void payFromWinField(Money, Done);  // counts the amount into the header

    void chooseBet(int lineCount, std::size_t stakeIndex);  // the lines' pictures stay as they are
    void closeFreeWith(std::optional<Money> onTop, Done);   // `closeFree`, with an amount that joins the shown total
    Money stake() const { return opened.stakes[opened.stakeIndex]; }

    GuidePager& guide() { return *gameGuide; }
    bool turnGuide();    // shows the rules, or hides them where they are seen; false: they are hidden now
    void restartGame();  // starts the next automatic spin, or gives all controls back
    Mode mode() const { return state.mode; }
    void mode(Mode next) { state.mode = next; }  // in a feature: how play goes on after it
    bool inFree() const { return round.inFree; }
    const slots::Table& table() const { return opened; }

    const slots::SlotSpec& spec;
    Round round{scope()};
    SlotCues cues{spec};
    std::optional<FreeGames> freeGames;
    std::optional<jackpotManager> jackpotHandlerClass;

private:
    void gameStart(const Json& reply) override;
    void showBalance() override;
    void updateGameInfo(const GameEntry&) override;
    void guideDisplay() override;
    void buildScene();
    void connectButtons();

    void linesBy(int step);
    void stakeBy(int step);

    // ---- spins
    void spinBtnHandler();
    void autoSpinHandler();
    void collectBtnHandler();
    void spinHandler(bool byItself = false);
    void startReels(slots::Event);
    bool drawReceive(const Json& reply);  // false: the reply can't be read
    void drawLost(const Json& reply);     // for a draw that was refused, or never can be read
    void drawFailed();
    void enter(Phase);  // nothing else changes the phase or the look of a control

    // ---- results (SlotSteps.cpp)
    void present(const slots::DrawResult&, Done);
    void runFrom(std::size_t step, Done);
    void run(slots::Step, Done);
    void playBonus(Done);
    void playFrom(std::size_t entry, std::span<const slots::DrawResult>, double pause, Starts, Done);
    bool featureFollows() const;

    // ---- double-up (SlotDoubleUp.cpp)
    void gambleBtnHandler();
    void gambleAnswered(DoubleUp::Answer);  // hears the answer to any request of a double-up
    void gambleStart();
    void gambleCallBack(Money collected);
    void gambleOver();

    slots::Table opened;  // `stakeIndex` and `lines` are those chosen now
    SlotState state;
    Scope waiting{scope()};  // for the next automatic spin; ends with the phase

    ReelBoard* reels = nullptr;
    Node* coins = nullptr;  // they rain between the reels and all that is read
    WinFrames* frames = nullptr;
    ControlBar* bar = nullptr;
    GuidePager* gameGuide = nullptr;
    std::optional<LineBoard> lines;
    std::optional<WinShow> winShow;
    std::optional<Till> till;
    std::optional<Playfield> parts;
    jackpotAnimation* jackpotBox = nullptr;
    DoubleUp doubleUp{cashier, [this](DoubleUp::Answer answer) { gambleAnswered(answer); }};
    DoubleUpPanel* gambleGame = nullptr;
};

/*
 * Draws a card game of one player against two, and takes the local player's moves. `read` stores
 * the values of an event, and `show` later builds the table from them: a deal goes to `Dealing`
 * alone, while other events in a hand put the cards and each player's state, and a play also
 * starts sounds and effects. `offer` gives calls, plays or only a pass, depending on `mostCall`
 * and the cards to beat. After a hand, `cleared` decides whether its cards stay in view, and
 * `goOn` leads to buying in, to the next hand or away from the table.
 */
#include "client/assets.h"
#include "client/screens/multiplayer/ClimbingTable.h"
#include "client/widget/multiplayer/Countdown.h"
#include "client/widget/multiplayer/examples.h"
#include "engine/motion/Random.h"
#include "engine/motion/Ticker.h"
#include "rules/cards/doudizhu.h"

#include <cmath>

namespace multiplayer::doudizhu {

using rules::doudizhu::CardNames, rules::doudizhu::Play;

// The values are indices into `statusAt`, `clockAt` and `figureAt`, whose entries must keep this
// order. `local` is the place of this client's own player.
enum Place : std::size_t { local, right, left };  // the places around the table, in the order of the seats

constexpr double cardWidth = 97, cardHeight = cardWidth * cardBack.height / cardBack.width, handTop = 506,
                 handStep = 42;
constexpr double stackScale = 0.8, stackStep = 8;
constexpr Spot pile{480, 174};
constexpr int handSize = 17;

// `at` is the card's middle. An empty name puts the back of a card.
static Image& putCard(Node& into, const std::string& name, Spot at, double scale = 1) {
    return putCentred(into, name.empty() ? std::string(cardBack.key) : cardPicture(name),
                      {cardWidth * scale, cardHeight * scale}, at);
}

static double stackX(Place side) { return side == left ? 182 : 780; }

// Returns the y of the middle of a stack's first card, so that the stack is centred. `more`: how many cards lie on the
// first.
static double stackTop(int more) {
    constexpr double roomTop = 118, roomHeight = 150, card = 35.2;
    // A stack that outgrows the room does so at both ends alike. With 16 more cards, 8 * 16 + 35.2
    // - 150 is cut to 13, half of that is rounded down to 6, and the first card's middle lies at
    // 118 - 6 + 17.6 = 129.6. A single card gives -114 and lies at 192.6.
    const double beyondRoom = std::trunc(stackStep * more + card - roomHeight);
    return roomTop - std::floor(beyondRoom / 2) + card / 2;
}

static Spot bottomCardAt(int i) { return {384. + 107 * i, 180}; }
static Spot topCardAt(int i) { return {490. + 30 * i, 49}; }
static void playGameSound(const std::string& name) { playSound("doudizhu_" + name); }
static void playOneOfThree(const std::string& name) { playGameSound(name + std::to_string(1 + randomBelow(3))); }

// Shows how the cards are dealt. They fly from the pile to the seats, and then the player's hand is opened and sorted.
class Dealing : public Node {
public:
    // The last step starts 0.3 s after `closing` and takes 0.48 s: 3.64 + 0.3 + 0.48 = 4.42.
    // `secondsToShow` holds back the next event for this long. If the times below grow and this
    // one doesn't, the next event cuts the animation off.
    static constexpr double seconds = 4.42;

    struct OpenCard {  // the card that is dealt face up
        Place place;
        // Used only for the players at the sides. In the local player's hand the open card is
        // found by its name.
        int index;
        std::string card;
    };

    Dealing(const CardNames& hand, const OpenCard& openCard) {
        touchable(false);
        Node& rest = putCard(*this, "", pile, stackScale);
        // The last card leaves the pile at 0.2 + 16 * 0.12 = 2.12 s and lands at 2.88 s. Then the
        // pile can go, and the three bottom cards start from the same spot.
        clock().after(2.9, [&rest] { rest.dispose(); });
        dealSide(left, 0, openCard);
        dealSide(right, 0.2, openCard);
        dealHand(hand, openCard);
        for (int i = 0; i < 3; ++i) fly(putCard(*this, "", pile), 0.36, 2.9, 0.3, bottomCardAt(i), {}, sineOut);
    }

private:
    static constexpr double step = 0.12, flight = 0.76, closing = 3.64, shift = 0.24;

    Clock& clock() { return scope().clock(); }

    void fly(Node& card, double fromShare, double delay, double time, Spot to, Angle turn, Ease ease = linear) {
        // The card was put with its final scale, so this must be read before the card is shrunk.
        // Until `delay` has passed, the card waits unseen at the pile.
        const double scale = card.scaleX();
        card.scale(scale * fromShare);
        card.alpha(0);
        clock().after(delay, [=, &card, this] {
            card.alpha(0.2);
            clock().tween(card, time,
                          {{Property::x, to.x},
                           {Property::y, to.y},
                           {Tilt::rotation, turn},
                           {Property::alpha, 1},
                           {Property::scaleX, scale},
                           {Property::scaleY, scale}},
                          {.ease = ease});
        });
    }

    void dealSide(Place side, double start, const OpenCard& openCard) {
        // A gap sets off the open card: the cards after it lie 12 lower, and the stack starts 6
        // higher to stay centred. If the open card has index 4, it lies at 123.6 + 32 = 155.6, and
        // the next one at 175.6 instead of 163.6.
        const double open = stackTop(handSize - 1), top = openCard.place == side ? open - 6 : open;
        for (int i = 0; i < handSize; ++i) {
            const bool shown = openCard.place == side && i == openCard.index,
                       after = openCard.place == side && i > openCard.index;
            Image& card = putCard(*this, shown ? openCard.card : "", pile, stackScale);
            fly(card, 1, start + step * i, flight, {stackX(side), top + stackStep * i + (after ? 12 : 0)},
                Angle::turns(1.25));
            // The cards gather in one spot, the open card gets its back there, and then the stack
            // spreads evenly from `open`. That is where `showStack` draws 17 cards, so nothing
            // jumps at the next event.
            clock().tween(card, shift, {{Property::y, top}}, {.delay = closing});
            clock().after(closing + 0.2, [=, &card, this] {
                card.texture(assets.gameAssetsManager.texture(cardBack.key));
                clock().tween(card, shift, {{Property::y, open + stackStep * i}});
            });
        }
    }

    void dealHand(const CardNames& hand, const OpenCard& openCard) {
        // The cards fly in the order in which the server has dealt them. From 3.88 s they all lie
        // at the last card's place, and at 3.94 s each gets the picture of its sorted position and
        // moves back to its own x. With 17 cards the row reaches from 480 - 42 * 8 = 144 to 816.
        CardNames sorted = hand;
        rules::doudizhu::sort(sorted);
        const double last = double(hand.size()) - 1, first = 480 - handStep * last / 2;
        for (std::size_t i = 0; i < hand.size(); ++i) {
            const double x = first + handStep * double(i);
            Image& card =
                putCard(*this, openCard.place == local && hand[i] == openCard.card ? openCard.card : "", pile);
            fly(card, 0.3, 0.1 + step * double(i), flight, {x, handTop + cardHeight / 2}, Angle::turns(1));
            clock().tween(card, shift, {{Property::x, first + handStep * last}}, {.delay = closing});
            clock().after(closing + 0.3, [=, &card, this, name = sorted[i]] {
                card.texture(assets.gameAssetsManager.texture(cardPicture(name)));
                clock().tween(card, 0.48, {{Property::x, x}});
            });
        }
    }
};

// Open cards in front of a player's seat: the cards that he has just laid, or the cards that he still held when the
// hand ended.
class PlayedCards : public Node {
public:
    static constexpr double scale = 0.8, step = 30;
    static constexpr std::size_t row = 8;

    // The width before scaling. At the sides only the first row counts: ten cards take 30 * 7 + 97
    // = 307 there, but 30 * 9 + 97 = 367 for the local player, whose cards stay in one row.
    static double widthOf(Place place, std::size_t cards) {
        return step * (double(place == local ? cards : std::min(cards, row)) - 1) + cardWidth;
    }

    PlayedCards(Place place, const CardNames& names, bool leftOver) : place(place) {
        // The cards are laid out around this node's x, so `at` gets the fixed outer edge plus or
        // minus half the scaled width. Cards left over start further out, in the room of the
        // stack, which isn't drawn beside them.
        const double half = widthOf(place, names.size()) / 2 * scale, edge = leftOver ? 166 : 212;
        at(place == local  ? 486
           : place == left ? edge + half
                           : (leftOver ? 796 : 748) - half,
           place == local ? 436 : 198);
        touchable(false);
        const auto putAt = [&](std::size_t i, double column, double y) {
            putCard(*this, names[i], {(cardWidth / 2 + step * column) * scale - half, y}, scale);
        };
        const std::size_t first = place == local ? names.size() : std::min(names.size(), row);
        for (std::size_t i = 0; i < first; ++i) putAt(i, double(i), 0);
        for (std::size_t i = first; i < names.size(); ++i) {
            // At the left, the second row simply continues from the left edge. At the right it is
            // filled backwards to end under the first row's right end: of ten cards, card 9 gets
            // column 6 and card 8 gets column 7. The columns still rise in the order of putting,
            // as in the first row.
            const std::size_t card = place == left ? i : names.size() - 1 - (i - row);
            putAt(card, place == left ? double(i - row) : 15 - double(card), leftOver ? 60 : 50);
        }
    }

    // The cards spread from the end that is nearest to their player.
    void fanOut() {
        if (children().empty()) return;
        // This relies on the constructor, which puts the whole first row before the second: at the
        // right, the end nearest to the player is the last card of the first row.
        const double from =
            (place == right ? children()[std::min(children().size(), row) - 1] : children().front())->x();
        for (const auto& card : children()) {
            const double to = card->x(), column = std::abs(to - from) / (step * scale);
            card->x(from + (to - from) / 5);
            // At the sides the time grows with the distance: the card at `from` needs none, and
            // one that is seven columns away needs 0.01 * 7^1.3, about 0.13 s. The second row
            // starts a little later.
            scope().clock().tween(*card, place == local ? 0.12 : 0.01 * std::pow(column, 1.3), {{Property::x, to}},
                                  {.delay = place == local  ? 0.02
                                            : card->y() > 0 ? 0.04
                                                            : 0,
                                   .ease = linear});
        }
    }

    void pop() {
        alpha(0.5);
        scope().clock().tween(*this, 0.08, {{Property::alpha, 1}, {Property::scaleX, 1.02}, {Property::scaleY, 1.02}});
        scope().clock().tween(*this, 0.02, {{Property::scaleX, 1}, {Property::scaleY, 1}},
                              {.delay = 0.1, .ease = backOut});
    }

private:
    const Place place;
};

// Plays the pictures that fly or burst over the table. Each effect is a child node that disposes
// of itself, so callers keep no reference to it.
class doudizhu_EffectManager : public Node {
public:
    doudizhu_EffectManager() { touchable(false); }

    void playFor(const Play& play, Place place) {
        // `x` is the middle of the laid cards. The edges 212 and 748, the 486 and the scale of 0.8
        // repeat those in `PlayedCards`, so they must be changed together.
        const double width = PlayedCards::widthOf(place, play.cards.size()), half = std::trunc(width / 2);
        const double x = place == local  ? 486
                         : place == left ? 212 + half * 0.8
                                         : 748 - half * 0.8,
                     way = place == right ? -1 : 1;
        const auto by = [place](Spot own, Spot ofRight, Spot ofLeft) {
            return place == local ? own : place == right ? ofRight : ofLeft;
        };
        // Rocket and bomb are tested first, so they get their effect whatever their length is. Of
        // the other plays, those of length 1 have none.
        if (play.isRocket())
            return flyPast("火箭", {x, place == local ? 305. : 128}, {0, -420}, place == local ? 1 : 0.6);
        if (play.isBomb()) return burst("炸弹", {x, place == local ? 341. : 88});
        if (play.length == 1) return;
        if (play.same == 1)
            return flyPast("顺子", by({534 - half, 409}, {720, 158}, {251, 158}), {way * width, 0}, 0.7);
        if (play.same == 2)
            return flyPast("连对", by({556 - half, 419}, {740, 168}, {240, 168}), {way * (width - 100), 0}, 0.7);
        flyPast(play.same == 3 ? "飞机" : "航天飞机", {1060, 300}, {-1160, -120}, 1.2);
    }

    void burst(const char* name, Spot at) {
        Node& effect = show(name, at, 0.2);
        effect.scope().clock().tween(effect, 0.4, {{Property::scaleX, 1.2}, {Property::scaleY, 1.2}},
                                     {.ease = backOut});
    }

private:
    static constexpr double seconds = 1.2;

    // The pictures face left, so they are mirrored when they move to the right.
    void flyPast(const char* name, Spot from, Spot way, double scale) {
        Node& effect = show(name, from, scale);
        if (way.x > 0) effect.scaleX(-scale);
        effect.scope().clock().tween(effect, seconds, {{Property::x, from.x + way.x}, {Property::y, from.y + way.y}},
                                     {.ease = sineInOut});
    }

    Node& show(const char* name, Spot at, double scale) {
        auto& effect = make<Node>();
        putCentred(effect, name, {240, 180}, {});
        effect.at(at.x, at.y);
        effect.scale(scale);
        // The fade lasts from 1 s to 1.3 s, so a flight of 1.2 s reaches its end before the
        // picture is gone.
        effect.scope().clock().tween(effect, 0.3, {{Property::alpha, 0}},
                                     {.delay = seconds - 0.2, .done = [&effect] { effect.dispose(); }});
        return effect;
    }
};

class doudizhu_Game : public ClimbingTable {
public:
    explicit doudizhu_Game(const MultiplayerSpec& spec)
        : ClimbingTable(spec, {.top = {480, handTop},
                               .width = 900,
                               .scale = cardWidth / cardBack.width,
                               .pitch = handStep,
                               .rise = 20}),
          dealView(kept.make<Node>()),
          unopera_bg(putCentred(kept, "unhost_bg", {960, 150}, {480, 565})),
          play_error(putCentred(scene, "play_error", {520, 48}, {480, 566})),
          effects(scene.make<doudizhu_EffectManager>()),
          incomesDialog(scene.make<Node>()) {
        secondsBeforeSettlement = 1.2;
        secondsBeforeBuy = 8;
        incomeBelowSeat = -42;  // on the edge of the seat's plate, since another plate is close above
        unopera_bg.visible(false);
        play_error.alpha(0);
        hand.changed.connect(scope(), [] { playGameSound("select_card"); });
    }

private:
    static constexpr Spot statusAt[] = {{486, 436}, {650, 198}, {316, 198}},
                          clockAt[] = {{488, 366}, {686, 196}, {276, 196}};
    static constexpr Spot figureAt[] = {{196, 440}, {896, 250}, {66, 250}};
    // The rows of buttons lie apart, since players tap by heart: a tap on PLAY must not raise the stake.
    static constexpr Spot callsAt{488, 290}, readyAt{620, 371}, playsAt{488, 436};
    static constexpr double secondsBeforeIncomes = 5;

    struct Player {
        CardNames dealt;                // only the cards that this client's player may see, as the server has sent them
        std::optional<CardNames> laid;  // the last play in this trick; no cards: the player has passed
        int count = 0;
        std::optional<int> call;

        void read(const Fields& fields) {
            fields("cards", dealt)("operate", laid)("cardsnum", count, 20)("callpoint", call);
        }
        // Sorts a copy, because `startDeal` needs `dealt` in the order of dealing.
        CardNames cards() const {
            CardNames sorted = dealt;
            rules::doudizhu::sort(sorted);
            return sorted;
        }
    };
    BySeat<Player> players;
    int lord = 0;  // the seat of the player who plays against the two others; 0: not known yet
    CardNames lordcards;
    Money point = 0, boom = 0;    // their product multiplies the stake
    // Its presence also separates calling from laying cards: `show` places the buttons by it, and
    // `offer` chooses them.
    std::optional<int> mostCall;  // the highest call so far, while the player may call
    CardNames playcards;          // the cards that the player must beat
    // Each event sets these values anew.
    Dealing::OpenCard openCard{};
    int called = 0;
    bool isfirst = false, spring = false;

    void read(const Fields& match, const Fields& legal, const Fields& event) override {
        match("players", players)("lordseat", lord)("lordcards", lordcards)("point", point)("boom", boom);
        legal("callpoint", mostCall)("playcards", playcards);
        // `openCard.place` isn't read here. `startDeal` derives it from the event's seat.
        event("index", openCard.index)("card", openCard.card)("point", called, 3)("isfirst", isfirst)("spring", spring);
    }

    double secondsToShow(const Event& event) const override {
        // These times cover the animations: `Dealing` ends at 4.42 s, and `confirmLord` at 1.2 s.
        // If the next event came sooner, it would replace the moving cards.
        return event == news::deal ? Dealing::seconds : event == news::lord ? 1.25 : 0;
    }
    bool mayLeave() const override { return !table().playing; }

    Place placeOf(int seatindex) const { return Place(seats.placeOf(seatindex)); }

    // ---- the table

    void show(const Event& event) override {
        const Player& own = entryOf(players, mySeatIndex());
        const bool isOwn = event.seat == mySeatIndex();
        dealView.clear();
        barMiddle = mostCall ? callsAt : playsAt;
        unopera_bg.visible(table().running && playedFor());
        // `goOn` may set `cleared`, and then this same call ends in `showEmptyTable` if no hand is
        // running. So it must come before that test.
        if (event == news::bought && isOwn) goOn();
        // The cards of the ended hand stay in view until `clear` is called. The timer belongs to a
        // new node inside `incomesDialog`, so clearing the dialog cancels it, and no incomes
        // appear once the player has gone on or new cards are dealt.
        if (event == news::over)
            cleared = false,
            incomesDialog.make<Node>().scope().clock().after(secondsBeforeIncomes, [this] { showIncomes(); });
        if (event == news::offer && mustBuy())  // the incomes give way to the dialog for buying in
            incomesDialog.make<Node>().scope().clock().after(secondsBeforeBuy, [this] { clear(); });
        if (event == news::deal) return startDeal(own.dealt, placeOf(event.seat));
        // A player who arrives between hands has seen no last hand, so the table starts empty for
        // him.
        if (event == news::welcome) cleared = !table().running;
        if (!table().running && cleared) return showEmptyTable();

        hand.show(own.cards());
        showMultiple();
        showBottomCards(event == news::lord);
        for (const auto& [seatindex, player] : players) showPlayer(player, seatindex, event);
        // The local player's clock is missing here, because `offer` puts it beside his buttons.
        for (const int seatindex : table().turn.seats)
            if (const Place place = placeOf(seatindex); place != local)
                middle.make<Countdown>(clockAt[place], table().turn.until);
        if (event == news::call) playGameSound("point_" + std::to_string(called));
        if (event == news::pass) playOneOfThree("pass_");
        if ((event == news::pass || event == news::play) && isOwn) hand.select({});
    }

    void showEmptyTable() {
        hand.show({});
        if (!table().incomes.empty() && !playedFor()) showWaiting();
    }

    void startDeal(const CardNames& cards, Place first) {
        clear();
        // The real hand stays empty while `Dealing` moves pictures of its own. A later event fills
        // it, in the same sorted order that the animation ends with.
        hand.show({});
        showMultiple();
        playGameSound("deal_card");
        openCard.place = first;
        dealView.make<Dealing>(cards, openCard);
    }

    void showMultiple() {
        // A factor of 0 is shown as 1. Before there is any call the tag reads 1 × 1, and with a
        // `point` of 3 and a `boom` of 2 it reads 3 × 2.
        const auto shown = [](Money factor) { return std::to_string(std::max<Money>(1, factor)); };
        putTag(middle, translate("multiple") + " " + shown(point) + " × " + shown(boom), {825, 400}, 0xffe45c);
    }

    // Cards that the server hasn't named yet lie face down in the middle, where `Dealing` has left
    // them. The event that names the lord turns them over, and later events draw them small at the
    // top.
    void showBottomCards(bool turning) {
        const CardNames& names = lordcards;
        for (int i = 0; i < 3 && !players.empty(); ++i)
            if (i >= std::ssize(names))
                putCard(middle, "", bottomCardAt(i));
            else if (turning)
                confirmLord(i, names[std::size_t(i)]);
            else
                putCard(middle, names[std::size_t(i)], topCardAt(i), 0.454);
    }

    void confirmLord(int i, const std::string& name) {
        // The card seems to turn: the back narrows to nothing in 0.2 s, and then the face widens
        // for 0.2 s. From 1 s to 1.2 s the face flies to the top. It ends at the spot and the
        // scale of 0.454 that `showBottomCards` uses, so the next event moves nothing.
        Node &back = putCard(middle, "", bottomCardAt(i)), &face = putCard(middle, name, bottomCardAt(i));
        const double scale = face.scaleX();
        Clock& motion = face.scope().clock();
        face.scaleX(0);
        motion.tween(back, 0.2, {{Property::scaleX, 0}});
        motion.tween(face, 0.2, {{Property::scaleX, scale}}, {.delay = 0.2});
        motion.tween(face, 0.2,
                     {{Property::x, topCardAt(i).x},
                      {Property::y, topCardAt(i).y},
                      {Property::scaleX, scale * 0.454},
                      {Property::scaleY, scale * 0.454}},
                     {.delay = 1});
    }

    void showPlayer(const Player& player, int seatindex, const Event& event) {
        const Place place = placeOf(seatindex);
        if (lord > 0) {
            const double size = place == local ? 64 : 128;
            const bool woman = isWoman(entryOf(facesAt(table()), seatindex));
            const char* figure = seatindex == lord ? (woman ? "landlady" : "landlord")
                                 : place == right  ? (woman ? "neighbourswife" : "neighbour")
                                                   : (woman ? "farmerswife" : "farmer");
            putCentred(middle, figure, {size, size}, figureAt[place]);
        }
        // Once another player's cards are known, they replace his stack, his call and his last
        // play, hence the return. They fan out only with the event that ends the hand.
        if (place != local && !player.dealt.empty()) {
            auto& cards = middle.make<PlayedCards>(place, player.cards(), true);
            if (event == news::over) cards.fanOut();
            return;
        }
        if (place != local) showStack(place, player.count);
        if (player.call)
            putCentred(middle, *player.call == 0 ? "passCall" : std::to_string(*player.call) + "point", {150, 56},
                       statusAt[place]);
        if (!player.laid) return;
        if (player.laid->empty()) return void(putCentred(middle, "passCard", {150, 56}, statusAt[place]));
        auto& cards = middle.make<PlayedCards>(place, *player.laid, false);
        // Laid cards are drawn again with later events of the trick, but only the play that this
        // event reports gets motion, sound and effect. Cards that `classify` doesn't recognise are
        // shown without them.
        if (event != news::play || event.seat != seatindex) return;
        if (const auto made = rules::doudizhu::classify(*player.laid)) {
            made->isRun() ? cards.fanOut() : cards.pop();
            outCard(*made, place, player.count);
        }
    }

    void showStack(Place side, int count) {
        // With 17 or 20 cards the stack is centred exactly, and otherwise as if it had one card
        // more. So it starts at `stackTop(16)`, which is 129.6, both with 17 cards and after a
        // single card has been laid.
        const double top = stackTop(count == handSize || count == handSize + 3 ? count - 1 : count);
        for (int i = 0; i < count; ++i)
            putCard(middle, "", {stackX(side), top + stackStep * i}, stackScale).rotation(Angle::degrees(90));
        if (count > 0 && lord > 0)
            putTag(middle, std::to_string(count), {stackX(side), top + stackStep * (count - 1) + 7.5});
    }

    void outCard(const Play& made, Place place, int leftCardCount) {
        constexpr const char* plain[] = {"single_", "double_", "three_"};
        constexpr const char* runs[] = {"single_line", "double_line", "airplane", "spaceship"};
        if (made.cards.size() >= 6) playGameSound(made.cards.size() == 6 ? "takeout_card_6" : "takeout_card_over6");
        // The order of the cases matters. Bombs and rockets have sounds of their own, and equal
        // cards with nothing attached are called by rank: a pair with a `top` of 4 plays
        // "double_5". Other plays are called by their kind only if `isfirst` is set, and otherwise
        // get one of three general sounds. `plain` has entries only for a `same` of 1 to 3.
        if (made.isBomb() || made.isRocket())
            playGameSound(made.isBomb() ? "bomb" : "missile"), playGameSound("takeout_card_bomb");
        else if (made.length == 1 && made.attached == 0)
            playGameSound(plain[made.same - 1] + std::to_string(made.top + 1));
        else if (!isfirst)
            playOneOfThree("hold_");
        else if (made.length > 1)
            playGameSound(runs[made.same - 1]);
        else
            playGameSound(std::string(made.same == 3 ? "three_take_one_" : "four_take_two_") +
                          (made.attached == 1 ? "single" : "pair"));
        effects.playFor(made, place);
        // `spring` is copied, since another event may overwrite the member within the 0.6 s. The
        // timer belongs to a node in `effects`, so `clear` cancels it, and the alarm can't start
        // after the usual music has come back.
        effects.make<Node>().scope().clock().after(0.6, [=, this, spring = spring] {
            if (spring) effects.burst("春天", {480, 130});
            if (leftCardCount != 1 && leftCardCount != 2) return;
            playGameSound("alarm_" + std::to_string(leftCardCount));
            playMusic("doudizhu_bgm_alarm");
        });
    }

    // ---- the player's turn

    void offer() override {
        const auto tips = rules::doudizhu::suggestions(hand.cards(), playcards);
        // If there is nothing to call and no suggestion, the player can only pass. This is tested
        // before the clock is put, because `offerOnlyPass` puts one with its own deadline.
        if (!mostCall && tips.empty()) return offerOnlyPass();
        bar.make<Countdown>(clockAt[local], table().turn.until);
        if (mostCall) return offerCalls(*mostCall);
        std::vector<CardNames> hints;
        for (const Play& tip : tips) hints.push_back(tip.cards);
        offerPlay(!playcards.empty(), std::move(hints));
    }

    void offerCalls(int currentCallPoint) {
        std::vector<Choice> calls;
        for (int point = 0; point <= 3; ++point)
            calls.push_back({point == 0 ? Hue::stop : Hue::go, translate("call_" + std::to_string(point)), [=, this] {
                                 makeMove({{"point", point}});
                             }});
        // A call must be higher than the last one, but declining stays possible: after a call of
        // 1, the buttons for 0, 2 and 3 work. `point` counts along with the buttons, so
        // `putChoices` must return them in the order of `calls`.
        for (int point = 0; Button * button : putChoices(std::move(calls), 110))
            allow(*button, point == 0 || point > currentCallPoint), ++point;
    }

    void offerOnlyPass() {
        unopera_bg.visible(true);
        putCentred(bar, "no_large_card_msg", {520, 48}, {480, 566});
        putChoices({{Hue::stop, translate("pass"), [this] { lay({}); }}, {}, {}});
        // The pass is sent without a tap after 5 s, or at the end of the turn if that comes first:
        // with 15 s left it takes 5 s, and with 3 s left it takes 3 s.
        const Moment soon = Ticker::current().elapsed() + 5 * ticksPerSecond;
        bar.make<Countdown>(clockAt[local], std::min(soon, table().turn.until), [this] { lay({}); });
    }

    bool mayLay(const CardNames& cards) const override { return rules::doudizhu::mayFollow(cards, playcards); }

    void refused(const std::string& error) override {
        if (!myTurn()) return ClimbingTable::refused(error);
        // While the message is fully visible, another refusal changes nothing. In any other state
        // the old tweens must be purged first, or an earlier fade-out would hide the new message.
        // It appears within 0.2 s and is gone after 1.6 s.
        if (play_error.alpha() == 1) return;
        scope().clock().purgeTweens(play_error);
        play_error.alpha(0);
        scope().clock().tween(play_error, 0.2, {{Property::alpha, 1}});
        scope().clock().tween(play_error, 0.2, {{Property::alpha, 0}}, {.delay = 1.4});
    }

    // ---- between hands

    // The player's result is shown in place of his hand if he has laid all cards, and otherwise above the hand. There
    // it covers no cards of the other players.
    void showSettlement() override {
        ownIncomeAt = hand.cards().empty() ? Spot{740, 544} : Spot{486, 420};
        ClimbingTable::showSettlement();
    }

    void showIncomes() {
        putIncomes(incomesDialog, "continue", [this] { goOn(); });
        incomesDialog.make<Countdown>(Spot{700, 98}, table().nextDeal);
    }

    // The way on from a finished hand, taken by the buttons and when the player's own purchase is
    // shown. A player who must quit leaves before anything is requested. `clear` comes before the
    // dialog for buying in, so that no waiting timer can put the incomes over it.
    void goOn() {
        if (mustQuit()) return leave("insufficient_fund");
        clear();
        mustBuy() ? showBuy() : send(ask::ready);
    }

    // Removes what the last hand has left over the table, together with the timers that wait in
    // `incomesDialog` and `effects`, and ends the alarm music. `cleared` makes `show` draw the
    // empty table at the next event between hands.
    void clear() {
        cleared = true;
        incomesDialog.clear();
        effects.clear();
        clearSettlement();
        playMusic(spec.music);
    }

    void putOnEmptyTable(Node& into) override { putFanOfCards(into, {480, 300}); }

    double putGuide(Node& panel, const Area& room) override {
        return putExamples(panel, room,
                           {{translate("pair"), cardPictures({"8S", "8H"})},
                            {translate("three"), cardPictures({"QS", "QH", "QD", "5C"})},
                            {translate("run"), cardPictures({"3D", "4S", "5H", "6C", "7D"})},
                            {translate("bomb"), cardPictures({"9S", "9H", "9C", "9D"})},
                            {translate("rocket"), cardPictures({"BJ", "RJ"})}});
    }

    void showWaiting() override {
        const Seat& own = entryOf(table().seats, mySeatIndex());
        // The button is only for a seat that is idle and needn't buy in. It stands at `readyAt`,
        // apart from the rows for calling and playing.
        if (own.status != Presence::idle || mustBuy()) return ClimbingTable::showWaiting();
        barMiddle = readyAt;
        putChoices({{Hue::go, translate("ready"), [this] { goOn(); }}});
        if (table().nextDeal > 0) bar.make<Countdown>(clockAt[local], table().nextDeal);
    }

    // References are initialised in the order of declaration, whatever the constructor's list
    // says. So this order also decides in which order the nodes are added to `scene`.
    Node& dealView;
    Node &unopera_bg, &play_error;
    doudizhu_EffectManager& effects;
    Node& incomesDialog;
    bool cleared = false;  // the cards of the last hand have been removed
};

}  // namespace multiplayer::doudizhu

namespace multiplayer {
// A constant at namespace level is visible only in its own file unless it is declared `extern`.
// `TableScreen.cpp` refers to this one by the name in `games.list`, so both names must agree.
extern const TableMaker casino_doudizhu_multiplayer = tableOf<doudizhu::doudizhu_Game>;
}  // namespace multiplayer

/*
 * Compares a double-up panel with the server's replies, by the texts and pictures that are visible
 * on it. opened() must come first: it sets the stake and notes the texts in which the panel
 * promises its pays. answered() then judges one guess at a time, makes the win held so far the
 * stake, and notes the texts anew for the next guess. PanelCheck works apart from this: tick by
 * tick it compares what leaves the panel with what reaches the header.
 */
#include "tour/slots/DoubleUpJudge.h"

#include "client/assets.h"
#include "client/global.h"
#include "tour/slots/Painting.h"
#include "tour/slots/SlotJudge.h"

#include <algorithm>
#include <cmath>

// A spec that is neither of the first two kinds must have choices(), as that result is used
// untested.
const slots::PanelParts& panelPartsOf(const slots::DoubleUpSpec& spec) {
    if (const auto* higher = spec.higher()) return *higher;
    if (const auto* multiplier = spec.multiplier()) return *multiplier;
    return *spec.choices();
}

std::optional<Money> heldBy(const DoubleUpPanel* panel, const slots::DoubleUpSpec& spec) {
    if (!panel) return {};
    const auto& amounts = panelPartsOf(spec).amounts;
    const auto source = std::ranges::find(amounts, true, &slots::PanelAmount::counted);
    if (source == amounts.end()) throw std::runtime_error("nothing on the panel is counted out");
    return amountIn(textAt(*panel, source->text.at));
}

// If the panel goes from 500 to 480, 20 are paid, and the header must gain 20 or nothing in this
// tick. Without a panel `owned` is emptied, so the first tick of the next panel counts as a gain
// of 0 and can't fail, whatever `before` still holds.
void PanelCheck::tick(const World& world, std::optional<Money> left) {
    if (!left) return owned.reset();
    const Money paid = std::exchange(before, *left) - *left;
    const Money now = balanceInHeader(world), gained = now - std::exchange(owned, now).value_or(now);
    if (gained != 0 && gained != paid)
        throw std::runtime_error("the balance gains " + world.written(gained) + " while " + world.written(paid) +
                                 " leaves the panel that pays it");
}

void DoubleUpJudge::opened(Money stake) {
    staked = held = stake;
    // Where the panel shows the stake apart, nothing is won yet: with a stake of 200 that place
    // must read 200 and the others 0. Elsewhere the amounts must read 200 times their factor.
    const bool apart = std::ranges::any_of(parts().amounts, &slots::PanelAmount::staked);
    const std::string different = amountsDiffer(apart ? 0 : stake);
    must(different.empty(), "as the double-up opens, " + different);
    promised = textsIn(panel);
    mustAsk(true);
    const Json dealt = field(visit.world.server.lastReply("initbonus"), "game");
    const auto* ladder = spec.ladder();
    must(!ladder || lies(ladder->faces.of(textOf(field(dealt, "card"))), ladder->upper),
         "the ladder begins with another card than was dealt");
}

void DoubleUpJudge::answered(const Json& game) {
    // What was held becomes the stake of this guess: if 200 were held and winamt is 400, staked is
    // 200, held is 400, and a toss must have promised the factor 2. A winamt of 0 means a wrong
    // guess.
    staked = std::exchange(held, game.at("result").at("winamt"));
    ++guesses;
    const bool onButtons = spec.guess() && spec.guess()->guessesSide();  // the buttons show what each side pays
    must(held == 0 || onButtons || std::ranges::count(promised, visit.world.written(held)) > 0,
         "a right guess pays " + visit.world.written(held) + ", which wasn't promised");
    must(held == 0 || !spec.toss() || std::ranges::count(promised, numbered("x#", int(held / staked))) > 0,
         "no step shows what the toss pays");
    std::string different;
    // Asked again and again for up to 8 seconds, as the panel may take time to show the result.
    // `different` keeps the last complaint for the message if that time runs out.
    const auto judged = [&] {
        if (!visit.world.find<DoubleUpPanel>()) return false;  // the panel has closed without the result
        different = cardsDiffer(game);
        if (different.empty() && held > 0) different = amountsDiffer(held);
        const bool named = !spec.guess() || !spec.guess()->guessesSide();
        const auto [x, y] = verdictAt(game);
        const Point middle = panel.toStage({x, y});
        // For a deciding card at (300, 250) on the stage, the verdict is looked for from 250 to
        // 350 across and from 120 to 320 down.
        if (different.empty() && named &&
            !visit.world.sees(langText(held > 0 ? "win2" : "lose"), within({middle.x - 50, middle.y - 130, 100, 200})))
            different = "the verdict isn't shown over what has decided";
        return different.empty();
    };
    const bool came = visit.world.runUntil(judged, 8);
    must(came, "after a guess " + different);
    if (held > 0) mustAsk(false);
    // Noted only once this result has been judged, since the next answer is compared with what the
    // panel read before it.
    promised = textsIn(panel);
}

// The verdict must stand over the card or coin that has decided the guess.
Spot DoubleUpJudge::verdictAt(const Json& game) const {
    if (const auto* higher = spec.higher()) {
        const Json &result = game.at("result"), &cards = result.at("cards");
        // The index of the picked card among those dealt: with index 2 and a pitch of 80, the
        // verdict is due 160 to the right of the first card.
        const auto picked = std::find(cards.begin(), cards.end(), result.at("card")) - cards.begin();
        return {higher->firstCard.x + higher->pitch * double(picked), higher->firstCard.y};
    }
    const slots::GuessPanelSpec& table = *spec.choices();
    // answered() has counted the guess already, so the first one is judged at step 0.
    const double step = spec.ladder() ? spec.ladder()->pitch * double(guesses - 1) : 0;
    return {table.card.x + step, table.card.y};
}

// The panel must ask the player to pick a card, or to choose whether he goes on.
void DoubleUpJudge::mustAsk(bool toPick) const {
    const slots::HigherPanelSpec* table = spec.higher();
    if (!table) return;
    const auto seen = [this](const slots::Labels& labels) {
        std::size_t count = 0;
        for (const Caption& one : labels.captions) count += visit.world.sees(langText(one.key), in(panel));
        for (const slots::Sign& one : labels.signs) count += visit.world.shows(one.place.picture.key, in(panel));
        return count;
    };
    // The two sets of labels only change places, so one condition serves both ways: all of `now`
    // visible and none of `later`.
    const auto& [now, later] =
        toPick ? std::tie(table->beforePick, table->afterWin) : std::tie(table->afterWin, table->beforePick);
    must(seen(now) == now.captions.size() + now.signs.size() && seen(later) == 0,
         toPick ? "the panel doesn't ask for a card" : "the panel doesn't ask whether to go on");
}

std::string DoubleUpJudge::amountsDiffer(Money worth) const {
    std::vector<std::pair<Area, Money>> due;
    for (const slots::PanelAmount& amount : parts().amounts)
        if (!amount.blank || guesses > 0)
            due.emplace_back(amount.text.at, amount.staked ? staked : worth * amount.factor);
    const slots::GuessPanelSpec* table = spec.choices();
    // `guesses` counts the guesses made, so it is also the index of the next factor. With factors
    // 2 and 3, a worth of 200 promises 400 at first; 400 held after one guess promise 1200; after
    // two guesses no factor is left and next is 0.
    const Money next = table && guesses < table->factors.size() ? worth * table->factors[guesses] : 0;
    if (const auto* toss = spec.toss()) {
        // next is also 0 when worth is 0, as at the opening with the stake shown apart; that isn't
        // the limit.
        const bool atLimit = worth > 0 && next == 0;
        if (!atLimit || toss->next.key.empty())
            due.emplace_back(toss->next.at, next);
        else if (textAt(panel, toss->next.at) != langText(toss->next.key))
            return "nothing says that no toss is left";
    }
    if (const auto* ladder = spec.ladder()) due.emplace_back(ladder->next.at, next);
    for (const auto& [at, amount] : due)
        if (const std::string seen = textAt(panel, at), wanted = visit.world.written(amount); seen != wanted)
            return "an amount reads " + seen + " instead of " + wanted;
    return "";
}

// Returns what is wrong, or "" if the cards lie where they were dealt, in the right order.
std::string DoubleUpJudge::cardsDiffer(const Json& game) const {
    const Json& result = game.at("result");
    std::vector<std::pair<std::string, Spot>> due;
    // Only notes which picture is due where; the places are checked together further down.
    const auto deal = [&](const Json& cards, Spot at, double pitch, const slots::CardPictures& pictures) {
        for (const Json& card : listOf(cards)) {
            due.emplace_back(pictures.of(textOf(card)), at);
            at.x += pitch;
        }
    };
    if (const auto* higher = spec.higher())
        deal(field(result, "cards"), higher->firstCard, higher->pitch, higher->faces);
    else if (const auto* ladder = spec.ladder())
        deal(field(result, "fight_card"), ladder->card, ladder->pitch, ladder->faces);
    else if (const auto* guess = spec.guess(); guess && !guess->guessesSide())
        deal(Json::array({field(result, "card")}), guess->card, 0, guess->faces);
    if (const auto* toss = spec.toss())
        if (const std::string side(toss->coin(textOf(field(result, "value"))).prefix);
            !showsPicture(panel, assets.gameAssetsManager.frames(side).front()))
            return "the coin shows another side than " + side;
    if (const auto* table = spec.choices()) {
        auto [x, y, width, height] = table->history.first;
        for (int past = 0; const Json& before : listOf(field(game, "lastresult"))) {
            // With a length of 5, the sixth result in the reply is no longer looked for.
            if (past++ == table->history.length) break;
            const std::string side(table->pastOf(textOf(before)));
            due.emplace_back(side.empty() ? table->history.pictures.of(textOf(before)) : side,
                             Spot{x + width / 2, y + height / 2});
            x += table->history.pitch;
        }
    }
    for (const auto& [picture, at] : due)
        if (!lies(picture, at)) return picture + " doesn't lie where it was dealt";
    if (const auto* higher = spec.higher()) {
        const std::string picked = higher->faces.of(textOf(field(result, "card")));
        const Texture face = assets.gameAssetsManager.texture(picked);
        std::string faded;
        eachVisible<Image>(panel, [&](const Image& card) {
            if (card.texture() == face && Painting(card).inShade()) faded = picked + " is faded, though it was picked";
        });
        return faded;
    }
    return "";
}

// May be called only for a panel with higher(), which is used untested.
void DoubleUpJudge::dealtAgain(const Json& game) const {
    const slots::HigherPanelSpec& table = *spec.higher();
    const std::string dealers = table.faces.of(textOf(field(game, "initial").at(0)));
    const Point at = panel.toStage({table.firstCard.x, table.firstCard.y});
    std::vector<Texture> cards;
    eachVisible<Image>(panel, [&](const Image& image) {
        const Point middle = middleOf(image);
        // Coins may fly past, but have another height.
        const bool isCard = std::abs(image.height() - table.faces.size.height) <= 1;
        if (isCard && std::hypot(at.x - middle.x, at.y - middle.y) < 12) cards.push_back(image.texture());
    });
    // Comparing the whole list also finds a card left from the last deal, even one with the same
    // picture, since two entries never equal one.
    must(cards == std::vector{assets.gameAssetsManager.texture(dealers)},
         "as the win is staked again, the dealer's new card doesn't lie there alone");
    must(!visit.world.sees(langText("win2"), in(panel)), "the verdict stays while the win is staked again");
}

// The picture's middle must be less than 12 from the place, both measured on the stage.
bool DoubleUpJudge::lies(const std::string& picture, Spot middle) const {
    const Point place = panel.toStage({middle.x, middle.y});
    const Texture face = assets.gameAssetsManager.texture(picture);
    bool found = false;
    eachVisible<Image>(panel, [&](const Image& image) {
        const Point at = middleOf(image);
        found = found || (image.texture() == face && std::hypot(at.x - place.x, at.y - place.y) < 12);
    });
    return found;
}

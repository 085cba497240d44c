// Wallets, and moving money between them.
#include "operator/wallets.h"

#include "records/skins/BrandSkins.h"

#include <algorithm>

namespace standin {
namespace {
// Credited to each game wallet, in addition to `startMoney` in the main wallet, and only if the
// player has several wallets.
constexpr Money startInGameWallet = 200'000;

struct OutsideWallet {
    std::string_view key, status;
};

// The position in this array is the "order" that platformWallets reports, starting with 1 for the
// main wallet. The main wallet has to be in here, since platformTransfer looks up both sides and
// totalBalance adds it from here. Wallets that aren't active are still listed, but refuse
// transfers.
constexpr OutsideWallet outsideWallets[] = {{mainWallet, "active"},      {"Amberhall", "active"},
                                            {"Lumivar", "active"},       {"Serenth", "active"},
                                            {"Tessabay", "maintenance"}, {"Wyncrest", "comingsoon"}};

bool isGameWallet(std::string_view name) { return std::ranges::count(gameWallets, name) > 0; }

// Platforms are neither the main wallet nor a game wallet, so wallettransfer can't reach them.
bool holdsWallet(const Player& player, std::string_view name) {
    return name == mainWallet || (player.multiwallet && isGameWallet(name));
}

// The sum of all bets and buy-ins from this wallet. The protocol calls this "rolling".
Money rollingOf(const Ledger& ledger, const std::string& account) {
    const auto found = ledger.accounts().find(account);
    if (found == ledger.accounts().end()) return 0;
    // Only outgoing entries count, and wins don't reduce the sum. The entries +1000 "topup", -100
    // for a bet, +50 for a win and -200 "transfer" give 100.
    Money sum = 0;
    for (const auto& entry : found->second)
        if (entry.amount < 0 && entry.reason != "transfer" && entry.reason != "withdrawal") sum -= entry.amount;
    return sum;
}

Json walletRecord(const Player& player, std::string_view wallet, const Ledger& ledger) {
    const auto account = player.account(wallet);
    return {{"balance", ledger.balance(account)}, {"rolling", rollingOf(ledger, account)}};
}

// Returns the error code that refuses the transfer, or an empty text if the money has moved.
std::string_view moveBetween(const Player& player, std::string_view from, std::string_view to, Money amount,
                             Context& context) {
    if (from == to || amount == 0) return "invalid_params";
    // The whole balance may be moved; only more than that is refused.
    if (context.ledger.balance(player.account(from)) < amount) return "insufficient_fund";
    // rollingOf recognises the reason "transfer" by its text. With another word, moved money would
    // count as a bet.
    context.move(player.account(from), player.account(to), amount, "transfer");
    return "";
}

Json walletlist(Player& player, const Json&, Context& context) {
    Json wallets = {{mainWallet, walletRecord(player, mainWallet, context.ledger)}};
    if (player.multiwallet)
        for (const auto wallet : gameWallets) wallets[wallet] = walletRecord(player, wallet, context.ledger);
    return {{"wallets", wallets}};
}

Json wallettransfer(Player& player, const Json& fields, Context& context) {
    const std::string from = fields.at("fromwallet"), to = fields.at("towallet");
    if (!holdsWallet(player, from) || !holdsWallet(player, to)) return refused("invalid_params");
    if (const auto error = moveBetween(player, from, to, fields.at("amount"), context); !error.empty())
        return refused(error);
    // Only the two wallets that changed are sent, read after the move.
    return {{"wallets",
             {{from, walletRecord(player, from, context.ledger)}, {to, walletRecord(player, to, context.ledger)}}}};
}

// The result points into `fields` and is valid only as long as that lives. A missing field and one
// that isn't text both give an empty text.
std::string_view textIn(const Json& fields, std::string_view key) {
    const auto found = fields.find(key);
    return found != fields.end() && found->is_string() ? std::string_view(found->get_ref<const std::string&>()) : "";
}
}  // namespace

// The first match decides, so the order of the checks matters: the id goes before the type, and
// the type before the list. A game of type "multiplayer" in the list "casino" is paid from
// "multiplayer_p2p".
std::string_view walletOf(const Game& game) {
    if (game.id.starts_with("fishing")) return "online_games";
    if (game.type == "syncres") return "online_casino";
    if (game.type == "multiplayer") return "multiplayer_p2p";
    if (game.list == "number") return "number_games";
    if (game.list == "light" || game.list == "race") return "online_games";
    return game.list == "casino" ? "online_casino" : "singleplayer_games";
}

// A known game decides before the field "wallet" is looked at. An unknown name falls back to the
// main wallet. The result comes from `gameWallets` or `mainWallet`, not from `fields`, so it may
// outlive the request.
std::string_view walletOf(const Player& player, std::string_view module, const Json& fields) {
    if (!player.multiwallet) return mainWallet;
    if (module == "number") return "number_games";
    if (const auto* game = gameOf(textIn(fields, "gameid"))) return walletOf(*game);
    const auto named = std::ranges::find(gameWallets, textIn(fields, "wallet"));
    return named == std::end(gameWallets) ? mainWallet : *named;
}

void openWallets(Player& player, const Brand& brand, Ledger& ledger) {
    // Must come first, because the flag decides below whether game wallets are filled, and
    // everywhere else whether they are used.
    player.multiwallet = player.multiwallet && brand.wallets;
    // The money comes from the account "house", which goes negative for it, so the ledger still
    // sums to zero.
    ledger.move("house", player.account(mainWallet), startMoney, "topup");
    if (player.multiwallet)
        for (const auto wallet : gameWallets) ledger.move("house", player.account(wallet), startInGameWallet, "topup");
}

Money totalBalance(const Player& player, const Ledger& ledger) {
    Money sum = 0;
    for (const auto wallet : gameWallets) sum += ledger.balance(player.account(wallet));
    // This loop includes the main wallet. Adding it separately would count it twice.
    for (const auto& wallet : outsideWallets) sum += ledger.balance(player.account(wallet.key));
    return sum;
}

Money totalStaked(const Player& player, const Ledger& ledger) {
    // `gameWallets` doesn't contain the main wallet, so its bets are added here. Platforms are
    // left out of this sum.
    Money sum = rollingOf(ledger, player.account(mainWallet));
    for (const auto wallet : gameWallets) sum += rollingOf(ledger, player.account(wallet));
    return sum;
}

Json platformWallets(const Player& player, const Context& context) {
    Json list = Json::object();
    for (int order = 1; const auto& [key, status] : outsideWallets)
        list[key] = {{"name", key == mainWallet ? "PELLORY" : key},
                     {"balance", context.ledger.balance(player.account(key))},
                     {"status", status},
                     {"order", order++}};
    return {{"response", {{"list", list}}}};
}

Json platformTransfer(Player& player, const Json& fields, Context& context) {
    // The action isn't in the table of walletsModule, so it checks its fields itself before
    // reading them with `at`.
    const auto fault = faultIn(fields, {{"from", Field::text}, {"to", Field::text}, {"amount", Field::whole}});
    if (!fault.empty()) return refused(fault);
    const std::string from = fields.at("from"), to = fields.at("to");
    const WalletSkin* window = context.brand.skins->liveWallet;
    // Unless the brand's window allows any pair, one side has to be the main wallet. Then a
    // transfer from "Lumivar" to "Serenth" is refused, even if both are active.
    const bool anyPair = window && !window->rules.pinned;
    if (!anyPair && from != mainWallet && to != mainWallet) return refused("invalid_params");
    // Both sides are checked before any money moves. An unknown name and a wallet that is out of
    // service get different errors.
    for (const std::string& key : {from, to}) {
        const auto wallet = std::ranges::find(outsideWallets, key, &OutsideWallet::key);
        if (wallet == std::end(outsideWallets)) return refused("invalid_params");
        if (wallet->status != "active") return refused("service_unavailable");
    }
    if (const auto error = moveBetween(player, from, to, fields.at("amount"), context); !error.empty())
        return refused(error);
    // Built after the move, so the list shows the new balances.
    Json reply = platformWallets(player, context);
    reply["user"]["credit"] = context.ledger.balance(player.account(mainWallet));
    return reply;
}

// wallettransfer reads its fields with `at`, which throws if one is missing, so a field it needs
// has to be named in its entry here.
Module walletsModule() {
    using enum Field::Type;
    return {
        {"lobby", "walletlist", {{"ptype", text}}, walletlist},
        {"lobby",
         "wallettransfer",
         {{"ptype", text}, {"fromwallet", text}, {"towallet", text}, {"amount", whole}},
         wallettransfer},
    };
}
}  // namespace standin

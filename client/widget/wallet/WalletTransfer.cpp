#include "client/widget/wallet/WalletTransfer.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/lobbyInfo.h"

#include <algorithm>
#include <array>
#include <utility>

namespace {

void readAmounts(Wallet& wallet, const Json& record) {
    wallet.balance = numberOf(field(record, "balance"));
    wallet.rolling = numberOf(field(record, "rolling"));
}

std::vector<Wallet> platformsIn(const Json& records, const WalletRules& rules) {
    std::vector<Wallet> platforms;
    for (const auto& [key, record] : records.items())
        platforms.push_back({.name = key,
                             .title = langTranslate(key),
                             .status = rules.readsStatus ? textOf(field(record, "status")) : "active"});
    std::ranges::stable_sort(platforms, {}, [&](const Wallet& w) { return numberOf(field(records, w.name, "order")); });
    return platforms;
}

std::string ownAmong(const std::vector<Wallet>& platforms, const Json& records, WalletRules::OwnWallet rule) {
    using enum WalletRules::OwnWallet;
    for (const Wallet& wallet : platforms) {
        const Json& record = field(records, wallet.name);
        if (rule == first || (rule == named && field(record, "name") == "PELLORY") ||
            (rule == keyed && (wallet.name == "pellory" || numberOf(field(record, "order")) == 1)))
            return wallet.name;
    }
    return rule == keyed && records.contains("main") ? "main" : "";
}

}  // namespace

WalletTransfer::WalletTransfer(Scope& owner, const WalletRules& rules) : rules(rules), scope(owner), asking(owner) {
    for (const WalletKind& kind : rules.categories)
        wallets_.push_back({std::string(kind.name),
                            kind.title.empty() ? std::string(kind.titleIn(global.lang)) : langTranslate(kind.title)});
}

// ---- choosing

const Wallet* WalletTransfer::find(std::string_view name) const {
    const auto found = std::ranges::find(wallets_, name, &Wallet::name);
    return found == wallets_.end() ? nullptr : &*found;
}

std::vector<Wallet> WalletTransfer::targets() const {
    std::vector<Wallet> others = wallets_;
    std::erase_if(others, [this](const Wallet& wallet) {
        return wallet.name == chosen.source || (rules.pinned && chosen.source != own && wallet.name != own);
    });
    return others;
}

// Stores the choice. If the source can't send to the target, the first possible target is chosen instead.
void WalletTransfer::choose(std::string source, std::string target) {
    chosen.source = find(source) || wallets_.empty() ? std::move(source) : wallets_.front().name;
    const auto possible = targets();
    const bool stays = std::ranges::count(possible, target, &Wallet::name) > 0;
    chosen.target = stays ? std::move(target) : possible.empty() ? "" : possible.front().name;
    chosen.amount = 0;
    changed();
}

void WalletTransfer::chooseFirstPair() {
    if (!ofPlatforms()) return choose(lobbyInfo.gameCat, "");
    choose(own, !rules.pinned && wallets_.size() > 1 ? wallets_[1].name : "");
}

void WalletTransfer::source(std::string_view name) {
    if (!locked()) choose(std::string(name), chosen.target);
}

void WalletTransfer::target(std::string_view name) {
    if (!locked()) choose(chosen.source, std::string(name));
}

void WalletTransfer::swap() {
    if (swappable()) choose(chosen.target, chosen.source);
}

Money WalletTransfer::maximum() const { return source() ? std::max<Money>(0, source()->balance) : 0; }

Money WalletTransfer::step() const {
    constexpr std::array steps{100, 10, 1};  // the step for 0, 1 or 2 decimal places
    return rules.stepAsShown ? steps[std::min(Enviroment::moneyRule().places(), 2)] : steps[0];
}

bool WalletTransfer::adjustable() const {
    return hasList && !locks(WalletRules::Locks::amount) && target() && source()->status == "active" &&
           target()->status == "active";
}

void WalletTransfer::amount(Money wanted) {
    if (!adjustable()) return;
    const Money nearest = (std::max<Money>(0, wanted) + step() / 2) / step() * step();
    chosen.amount = wanted >= maximum() ? maximum() : std::min(nearest, maximum());
    changed();
}

// ---- asking

const Json& WalletTransfer::recordsIn(const Json& reply) const {
    return ofPlatforms() ? field(reply, "response", "list") : field(reply, "wallets");
}

void WalletTransfer::open() {
    cashier.forget();  // forgets a transfer without a reply, since the list shows what became of it
    renew();
    chooseFirstPair();
}

void WalletTransfer::renew() {
    // During a transfer, the list could still hold balances from before it. So the list is requested afterwards.
    if (cashier.waits() || cashier.unsure())
        outdated = true;
    else
        askForList();
}

void WalletTransfer::askForList() {
    asking.renew();
    listing = true;
    Json fields{{"ptype", "pointa"}};
    if (ofPlatforms()) fields["action"] = "getlist";
    const auto loaded = [this](const Json& reply) {
        listing = false;
        takeList(recordsIn(reply));
        const Choice before = chosen;
        source() ? choose(before.source, before.target) : chooseFirstPair();
        // An amount of 0 would look as if it had been transferred.
        if (!adjustable() || chosen.source != before.source || chosen.target != before.target) return;
        chosen.amount = std::min(before.amount, maximum());
        changed();
    };
    apiManager(asking).callAPI("lobby", ofPlatforms() ? "thirdparty" : "walletlist", loaded, fields);
    changed();
}

// Reads the list of wallets. If none has come, no wallet may seem to be empty: the old balances are kept, and platforms
// aren't shown at all.
void WalletTransfer::takeList(const Json& records) {
    hasList = records.is_object();
    hadList = hadList || hasList;
    if (ofPlatforms()) {
        wallets_ = hasList ? platformsIn(records, rules) : std::vector<Wallet>{};
        own = ownAmong(wallets_, records, rules.ownWallet);
    } else if (!hasList) {
        return;
    } else if (rules.followsList) {
        std::erase_if(wallets_, [&](const Wallet& wallet) { return !records.contains(wallet.name); });
    }
    for (Wallet& wallet : wallets_) readAmounts(wallet, field(records, wallet.name));
}

void WalletTransfer::confirm() {
    if (!ready()) return;
    const auto& [from, to, amount] = chosen;
    Json fields =
        ofPlatforms()
            ? Json{{"ptype", "pointa"}, {"action", "transfer"}, {"from", from}, {"to", to}, {"amount", amount}}
            : Json{{"ptype", "pointa"}, {"fromwallet", from}, {"towallet", to}, {"amount", amount}};
    const auto heard = [this, sent = chosen](const Json& reply) { return transferResult(reply, sent), true; };
    const auto lost = [this](const Json&) {
        chosen.amount = 0;
        askForList();
    };
    cashier.ask("lobby", ofPlatforms() ? "thirdparty" : "wallettransfer", std::move(fields),
                {[this] { changed(); }, heard, [this, sent = chosen] { unanswered(sent); }, lost});
}

// Called if a transfer gets no reply. The button will send the same transfer again, so the pop-up must show it,
// whatever the player has chosen since. But if the list is requested anyway, it shows what became of the transfer.
void WalletTransfer::unanswered(const Choice& sent) {
    if (std::exchange(outdated, false)) {
        cashier.forget();
        chosen.amount = 0;
        return askForList();
    }
    chosen = sent;
    changed();
}

void WalletTransfer::transferResult(const Json& reply, const Choice& sent) {
    const Json& records = recordsIn(reply);
    if (succeeded(reply)) {
        for (Wallet& wallet : wallets_)
            if (field(records, wallet.name).is_object()) readAmounts(wallet, field(records, wallet.name));
        chosen.amount = 0;
        if (rules.writesCredit) {
            global.credit.update({amountOf(field(reply, "user", "credit")), balanceIn(reply).request});
            lobbyInfo.updateLobbyCredit();
        } else {
            lobbyInfo.askNow();  // the balance that the lobby or a game shows may be that of a changed wallet
        }
    }
    const bool listed = field(records, sent.source).is_object() && field(records, sent.target).is_object();
    if (std::exchange(outdated, false) || (succeeded(reply) && !listed)) return askForList();
    changed();
}

/*
 * Reads a reply into plain fields once, in the constructor, so that later code need not know the
 * reply's layout. What needs conversion goes through a local first: the treasure box's flag, and
 * the banners, which arrive as objects and are kept as bare addresses.
 */
#include "client/util/LobbyNews.h"

namespace {

struct Banner {
    std::string address;
    void read(const Fields& fields) { fields("image", address); }
};

}  // namespace

LobbyNews::LobbyNews(const Json& reply) : accepted(succeeded(reply)), balance(balanceIn(reply)) {
    const Fields fields(reply);
    // Optional, so that a reply without the list leaves `banners` unset, while an empty list gives
    // an empty one.
    std::optional<std::vector<Banner>> advertise;
    std::string treasure;
    fields("action", action)("notice", notice)("lists", games)("game", openGame)("market", promotions)("treasurebox",
                                                                                                       treasure);
    fields("multiwallet", multiwallet)("wallets", wallets)("advertise", advertise).amount("jackpot", jackpot);
    fields("pattern", passwordPattern)["user"]("name", username);
    fields["singleplayer"].amount("lobby_jackpot", tilesJackpot);
    fields["transaction"]("type", credited.type)("amount", credited.amount);
    treasureBox = treasure == "Y";
    // Leaves readers a single sign for no credit: an empty type.
    if (credited.type == "none") credited.type.clear();
    if (!advertise) return;
    banners.emplace();
    for (Banner& banner : *advertise) banners->push_back(std::move(banner.address));
}

std::string LobbyNews::bareNotice() const {
    // Only the ends are stripped: `|"Win | more"|` gives `Win | more`.
    constexpr std::string_view edges = " \t\r\n|\"";
    const auto from = notice.find_first_not_of(edges);
    return from == notice.npos ? "" : notice.substr(from, notice.find_last_not_of(edges) - from + 1);
}

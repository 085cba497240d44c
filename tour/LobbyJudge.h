// Compares what a lobby shows with the server's replies.
#pragma once

#include "client/Enviroment.h"
#include "client/Json.h"
#include "records/skins/BrandSkins.h"
#include "tour/Visit.h"

class LobbyJudge {
public:
    explicit LobbyJudge(const Visit& visit) : visit(visit), world(visit.world) {}

    void player(std::string_view name, Money balance) const;  // the lobby must show both
    void jackpot(Money) const;
    std::string jackpotShown() const;  // on the lobby's own meter; "" if it is out of sight
    void notice(const Json& reply) const;
    void home(const Json& reply) const;    // where kinds of games and promotions stand, in a lobby of stacked pages
    void banner(const Json& reply) const;  // the banner and its lit dot must belong together

    // Judges the tiles in sight, now and after the next poll. Each must show the badges, players and jackpot of the
    // game in its picture. `entries` returns the games of the latest reply.
    void tiles(const std::function<Json()>& entries) const;
    // Judges the tiles of the second page, then turns back to the first.
    void secondPage(const std::function<Json()>& entries) const;

    // Judges the list of a game's tables. `textsFor` returns what the row of a table must show.
    void tables(const Json& reply, const std::function<std::vector<std::string>(const Json&)>& textsFor) const;

    void chips(const Json& reply) const;  // the chips that stand for a game's tables

    void volumes() const;  // in the open settings

private:
    void judgeTiles(const Json& entries) const;
    void judgeTile(const Node& tile, const Json& game) const;
    bool isInFirstGroup(const Json& game) const;
    void judgeBadges(const Node& tile, const Json& game) const;
    const GameItemSkin& tileSkin() const;
    void same(const std::string& seen, const std::string& expected, const std::string& what) const {
        must(seen == expected, what + " reads " + seen + " instead of " + expected);
    }
    // The button that shows this clip or, if the clip is empty, this picture.
    const Node* buttonWith(const ClipArt&, const Picture&) const;
    // For an amount that is still counting up.
    void roughlySame(std::string_view seen, Money expected, const std::string& what) const;

    const Visit& visit;
    World& world;
    const BrandSkins& skins = *Enviroment::brand().skins;
};

// Holds what any lobby shows against the replies that brought it.
#pragma once

#include "client/Enviroment.h"
#include "client/Json.h"
#include "records/skins/BrandSkins.h"
#include "tour/Visit.h"

class LobbyJudge {
public:
    explicit LobbyJudge(const Visit& visit) : visit(visit), world(visit.world) {}

    void player(std::string_view name, Money balance) const;  // the lobby's frame must tell both
    void jackpot(Money) const;
    void notice(const Json& reply) const;
    void home(const Json& reply) const;    // in a lobby of stacked pages: where kinds of games and promotions stand
    void banner(const Json& reply) const;  // the banner and its dot

    // The tiles in sight, each with the badges, players and jackpot of the game that its picture names: as they come,
    // and after the next reply. `entries` are those of the latest one.
    void tiles(const std::function<Json()>& entries) const;
    void secondPage(const std::function<Json()>& entries) const;  // of tiles; turns back to the first

    // The tables of a game, in the operator's order; `told` says what a row must tell of its table.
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
        visit.must(seen == expected, what + " reads " + seen + " instead of " + expected);
    }
    // The button with this clip or, where there is none, with this picture.
    const Node* buttonWith(const ClipArt&, const Picture&) const;
    void roughlySame(std::string_view seen, Money expected, const std::string& what) const;  // of a running meter

    const Visit& visit;
    World& world;
    const BrandSkins& skins = *Enviroment::brand().skins;
};

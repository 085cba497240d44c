// What the dice tables are made of. Each game has a file in games/, with its `look()` and its lobby `tile()` in a
// namespace of its name.
#pragma once

#include "media/paint/Texts.h"
#include "media/tables/dice/Creatures.h"
#include "media/tables/Die.h"
#include "media/tables/TableArt.h"
#include "rules/dice/bets.h"

namespace art::dice {

class Board;
struct Game;

// A line of the rules: a numbered step, or a bet with a throw that wins it and its odds.
struct Rule {
    Texts words;
    std::vector<std::string> areas = {};  // of the bet that pays least, and of the one that pays most
    std::vector<int> faces = {};
};

struct Page {
    Texts title;
    std::vector<Rule> rules;
};

struct Look : TableLook {
    std::function<void(Layer&)> scene;  // behind the bets, in places on the stage
    Tones field;                        // of a bet, from top to bottom
    void (*board)(const Board&);        // prints the bets

    // A face as cloth and history show it, on 100 x 100 units; one of the creatures, if it has any, lies on that.
    std::function<void(cairo_t*, int face)> token;
    std::vector<Creature> creatures;

    void (*pieces)(Gallery&, const Game&);  // what shows the throw, and whatever else only this game has
    std::vector<Page> pages;
    std::vector<Look> otherTables = {};  // of a shared game
};

std::string paidText(rules::dice::Odds);  // after the commission

struct Game {
    const tables::TableSpec& spec;
    const tables::DiceSpec& dice;
    const Look& look;
    Sheetwide table = {};  // scene and bets, on which the rules lie, too

    std::vector<rules::dice::Odds> oddsOf(std::string_view area) const;
    bool lightsWinners() const;  // else they stand out by the gold of their rims, which losers lose
};

// Faces, as often as one picture needs them.
class Faces {
public:
    Faces(cairo_t* c, const Look& look, double largest);

    void token(int face, Point middle, double size) const;
    void bare(int face, Point middle, double size) const;  // a creature without its token
    void row(const std::vector<int>& faces, Point middle, double size, Point pitch) const;

private:
    cairo_t* c;
    const Look& look;
    const double largest;
    mutable std::map<int, Layer> creatures;  // those drawn so far
};

// Prints bets where the record puts them.
class Board {
public:
    Board(cairo_t* c, const Game& game, std::string_view language);

    std::vector<std::string> areas(std::string_view beginning) const;
    Area box(std::string_view area) const { return placeOf(game.spec, area, tables::boxOf); }

    Area field(std::string_view area) const;  // draws it, and returns its box
    void field(const Area&, double corner = 7, const Tones* tones = nullptr, double rim = 3) const;
    void heading(const std::string& words, Point at, double size, double room) const;  // in the game's own face
    void print(const std::string& words, Point at, double size, double room = 900) const;
    void odds(std::string_view area, Point at, double size, double room = 120) const;
    void caption(const Texts& name, std::string_view area, Point at, double size, double room) const;  // name and odds
    void singleOdds(const Texts& name, Point at, double size, double room) const;
    std::string say(const Texts& words) const { return in(words, language); }

    cairo_t* const c;
    const Game& game;
    const std::string_view language;
    const Faces faces;
};

void drawTable(cairo_t* c, const Game& game, std::string_view language);
void addRules(Gallery& gallery, const Game& game);

Page howToPlay(const Texts& round);  // its second step is the game's own
extern const Texts paysTitle, commissionRule;

}  // namespace art::dice

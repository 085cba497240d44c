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
    std::function<void(Layer&)> scene;  // behind the bets, in the stage's coordinates
    Tones field;                        // of a bet, from top to bottom
    void (*board)(const Board&);        // prints the bets

    // A face as cloth and history show it, on 100 x 100 units; if there are creatures, the face's own lies on it.
    std::function<void(cairo_t*, int face)> token;
    std::vector<Creature> creatures;

    void (*pieces)(Gallery&, const Game&);  // adds what shows the throw, and all else that only this game has
    std::vector<Page> pages;
    std::vector<Look> otherTables = {};  // of a shared game
};

std::string paidText(rules::dice::Odds);  // less the commission

struct Game {
    const tables::TableSpec& spec;
    const tables::DiceSpec& dice;
    const Look& look;
    Sheetwide table = {};  // scene and bets, on which the rules lie, too

    std::vector<rules::dice::Odds> oddsOf(std::string_view area) const;
    bool lightsWinners() const;  // false: winning fields keep their golden rims, and the others lose theirs
};

// Draws the faces of dice in one picture. Each creature is drawn once and then copied.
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

Page howToPlay(const Texts& round);  // `round` is its second step
extern const Texts paysTitle, commissionRule;

}  // namespace art::dice

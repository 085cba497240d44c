// The data that the lottery's pages share while the lottery is open. This class sends all their requests to the server.
#pragma once

#include "client/manager/Cashier.h"
#include "client/screens/fourd/Provider.h"
#include "client/screens/fourd/Slip.h"
#include "engine/motion/Signal.h"

#include <map>

namespace fourd {

inline constexpr int inputWays = 5, recordsAPage = 8;
inline constexpr std::array recordKinds{"history", "betrecord", "cancelrecord", "winlose", "hitrecord"};

struct Package {
    Json id;
    // What each kind of stake wins, from the first prize down.
    std::map<std::string, std::vector<std::string>, std::less<>> pays;

    void read(const Fields&);
};

struct BetRecord {  // a bet on one number, and how it has ended
    Json ticketid, bettingid;
    std::string date, provider, number, status;
    Money orders = 0;
    std::map<std::string, Money, std::less<>> amounts;  // for each kind of stake, and for "cost" and "win"

    void read(const Fields&);
};

struct RecordQuery {
    std::string method;
    int page = 1;
    std::string search = {}, date = {};

    auto operator<=>(const RecordQuery&) const = default;
};

class FourDData {
public:
    using Reply = std::function<void(const Json&)>;
    enum class Failure { shown, silent };  // whether a failed request brings up a message

    explicit FourDData(Scope& screen) : cashier(screen), scope(screen) {}

    Signal<> started, balanceChanged, brandsChanged, datesChanged;
    Signal<const std::string&> onlyTip;
    Signal<const RecordQuery&> recordsLoaded;

    void init();  // if the reply can't be used, `started` never comes

    // ---- usable after `started`
    const std::vector<Package>& packages() const { return packages_; }
    const std::vector<std::string>& pastDates() const { return pastDates_; }
    const std::vector<Provider>& providers() const { return providers_; }
    std::string nameOf(const std::string& brand) const;
    std::int64_t serverTime() const;  // milliseconds since the epoch

    int inputType = 0;
    const Json& dfpackage() const { return package; }
    bool chosen(const std::string& brand) const;
    void selectBrand(const std::string& brand, bool);
    bool isCurrentDate() const { return currentDate; }  // true: bets go on the next draw, whatever its date
    void isCurrentDate(bool);
    std::vector<std::string> isBrandinValidDates(const std::string& brand, std::span<const std::string> dates,
                                                 bool tip = false) const;

    void placeBet(const Slip&, const Json& packageid, Cashier::Callbacks);
    static bool placed(const Json& reply);
    struct Receipt {
        std::string ticketid, validate;  // the ticket's number, or why there is none
        std::optional<Money> cost;
        void read(const Fields& reply) { reply("ticketid", ticketid)("validate", validate).amount("cost", cost); }
    };
    Cashier cashier;  // sends the request that places a bet
    void cancel(const BetRecord&, bool wholeTicket, Reply);
    // Whether the ticket still holds bets. The player may have cancelled all of them before the reply came.
    bool isStillPlaced(const Receipt&) const;

    void requestBalance();
    void loadRecord(const RecordQuery&, Failure = Failure::shown);
    const std::vector<BetRecord>* getRecord(const RecordQuery&) const;  // null: not loaded yet
    int totalPage() const { return pageCount; }

private:
    Json withCommonFields(Json fields) const;  // adds the fields that every request has
    void ask(std::string_view action, Json fields, Reply, Failure = Failure::shown);
    void start(const Json& reply);
    void takeBalance(const Json& reply);

    Scope& scope;
    std::vector<Package> packages_;
    std::vector<std::string> pastDates_;
    Json package;
    Money startTime = 0;
    std::vector<Provider> providers_;
    std::int64_t startTick = 0;
    std::map<std::string, bool> selectedBrands;
    bool currentDate = false;

    std::map<std::string, Money> cancelled;  // the amount that was cancelled of each ticket, since the latest bet
    std::map<RecordQuery, std::vector<BetRecord>> records;
    int pageCount = 0;
    bool asksBalance = false;  // the reply to `requestBalance` hasn't come yet
};

}  // namespace fourd

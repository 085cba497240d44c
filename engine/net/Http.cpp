// Requests run on one worker thread; what they bring arrives in a later tick.
#include "engine/net/Http.h"

#include "engine/motion/Ticker.h"

#include <atomic>
#include <curl/curl.h>
#include <fstream>
#include <map>
#include <memory>
#include <mutex>
#include <system_error>
#include <thread>

namespace {

constexpr long connecting = 10, silence = 30;  // seconds until it is given up

struct Transfer {
    HttpCall          call;
    Ticker::Errand    errand = Ticker::current().errand();
    Scope::Hold       hold;            // ends it with its scope
    std::atomic<bool> wanted = true;

    // All on the worker's thread. What belongs to the display thread travels back by the errand.
    std::function<bool(std::string_view piece)>              body;  // false: give up
    std::function<void(std::int64_t come, std::int64_t all)> progress;
    std::function<void(HttpReply::Outcome, int code)>        done;

    curl_slist* headers = nullptr;
};

std::size_t take(char* data, std::size_t, std::size_t size, void* transfer) {
    return static_cast<Transfer*>(transfer)->body({data, size}) ? size : 0;
}

int goOn(void* transfer, curl_off_t all, curl_off_t come, curl_off_t, curl_off_t) {
    auto& it = *static_cast<Transfer*>(transfer);
    if (it.progress && all > 0) it.progress(come, all);
    return it.wanted ? 0 : 1;
}

// Whether the server may have seen a call that failed.
HttpReply::Outcome failure(CURL* handle, CURLcode code) {
    curl_off_t sent = 0;
    curl_easy_getinfo(handle, CURLINFO_PRETRANSFER_TIME_T, &sent);
    return sent == 0 && code != CURLE_WRITE_ERROR ? HttpReply::notSent : HttpReply::lost;
}

class Worker {
public:
    static Worker& get() {
        static Worker worker;
        return worker;
    }

    void start(std::shared_ptr<Transfer> transfer) {
        {
            const std::lock_guard lock(mutex);
            waiting.push_back(std::move(transfer));
        }
        curl_multi_wakeup(multi);
    }
    void wake() { curl_multi_wakeup(multi); }

private:
    Worker() : multi((curl_global_init(CURL_GLOBAL_DEFAULT), curl_multi_init())), thread([this] { run(); }) {}
    ~Worker() {
        ending = true;
        wake();
        thread.join();
        for (const auto& [handle, transfer] : running) release(handle, *transfer);
        curl_multi_cleanup(multi);
        curl_global_cleanup();
    }

    void run() {
        while (!ending) {
            begin();
            int active = 0;
            curl_multi_perform(multi, &active);
            finish();
            // A closed scope ends its transfer within this time even when the server is silent.
            curl_multi_poll(multi, nullptr, 0, 1000, nullptr);
        }
    }

    void begin() {
        std::vector<std::shared_ptr<Transfer>> fresh;
        {
            const std::lock_guard lock(mutex);
            fresh.swap(waiting);
        }
        for (auto& transfer : fresh) {
            CURL* handle = prepared(*transfer);
            curl_multi_add_handle(multi, handle);
            running.emplace(handle, std::move(transfer));
        }
    }

    static CURL* prepared(Transfer& transfer) {
        const HttpCall& call = transfer.call;
        CURL*           handle = curl_easy_init();
        for (const auto& [name, value] : call.headers)
            transfer.headers = curl_slist_append(transfer.headers, (name + ": " + value).c_str());
        curl_easy_setopt(handle, CURLOPT_URL, call.url.c_str());
        curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, "http,https");
        curl_easy_setopt(handle, CURLOPT_HTTPHEADER, transfer.headers);
        curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);
        curl_easy_setopt(handle, CURLOPT_CONNECTTIMEOUT, connecting);
        curl_easy_setopt(handle, CURLOPT_TIMEOUT_MS, long(call.timeoutMs));
        curl_easy_setopt(handle, CURLOPT_LOW_SPEED_LIMIT, 1L);
        curl_easy_setopt(handle, CURLOPT_LOW_SPEED_TIME, silence);
        curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, take);
        curl_easy_setopt(handle, CURLOPT_WRITEDATA, &transfer);
        curl_easy_setopt(handle, CURLOPT_NOPROGRESS, 0L);
        curl_easy_setopt(handle, CURLOPT_XFERINFOFUNCTION, goOn);
        curl_easy_setopt(handle, CURLOPT_XFERINFODATA, &transfer);
        if (!call.body.empty()) {
            curl_easy_setopt(handle, CURLOPT_POSTFIELDSIZE, long(call.body.size()));
            curl_easy_setopt(handle, CURLOPT_POSTFIELDS, call.body.data());
        }
        return handle;
    }

    void finish() {
        int left = 0;
        while (const CURLMsg* message = curl_multi_info_read(multi, &left)) {
            if (message->msg != CURLMSG_DONE) continue;
            CURL* const    handle = message->easy_handle;
            const CURLcode code = message->data.result;
            const auto     found = running.find(handle);
            const auto     transfer = found->second;
            running.erase(found);

            long status = 0;
            curl_easy_getinfo(handle, CURLINFO_RESPONSE_CODE, &status);
            const auto outcome = code == CURLE_OK ? HttpReply::answered : failure(handle, code);
            release(handle, *transfer);
            transfer->done(outcome, int(status));
        }
    }

    void release(CURL* handle, const Transfer& transfer) {
        curl_multi_remove_handle(multi, handle);
        curl_easy_cleanup(handle);
        curl_slist_free_all(transfer.headers);
    }

    CURLM*                                     multi;
    std::mutex                                 mutex;
    std::vector<std::shared_ptr<Transfer>>     waiting;
    std::map<CURL*, std::shared_ptr<Transfer>> running;
    std::atomic<bool>                          ending = false;
    std::thread                                thread;
};

std::shared_ptr<Transfer> prepare(Scope& scope, HttpCall call) {
    auto transfer = std::make_shared<Transfer>();
    transfer->call = std::move(call);
    transfer->hold = scope.atClose([ending = std::weak_ptr(transfer)] {
        if (const auto running = ending.lock()) running->wanted = false;
        Worker::get().wake();
    });
    return transfer;
}

}  // namespace

void http(Scope& scope, HttpCall call, std::function<void(const HttpReply&)> done) {
    const auto transfer = prepare(scope, std::move(call));
    const auto text = std::make_shared<std::string>();
    const auto largest = transfer->call.largestBody;
    transfer->body = [text, largest](std::string_view piece) {
        const bool fits = text->size() + piece.size() <= largest;
        if (fits) text->append(piece);
        return fits;
    };
    transfer->done = [&errand = transfer->errand, text, tell = scope.guard(std::move(done))](
                         HttpReply::Outcome outcome, int code) mutable {
        errand.arrive([tell = std::move(tell), reply = HttpReply{outcome, code, std::move(*text)}]() mutable { tell(reply); });
    };
    Worker::get().start(transfer);
}

void download(Scope& scope, const std::string& url, const std::filesystem::path& path, std::size_t largest,
              std::function<void(double)> progress, std::function<void(bool)> done) {
    std::error_code failed;
    std::filesystem::create_directories(path.parent_path(), failed);
    const auto part = std::filesystem::path(path.string() + ".part");
    const auto file = std::make_shared<std::ofstream>(part, std::ios::binary | std::ios::trunc);

    const auto transfer = prepare(scope, {.url = url, .timeoutMs = 0});
    transfer->body = [file, largest, come = std::size_t{0}](std::string_view piece) mutable {
        come += piece.size();
        return come <= largest && file->write(piece.data(), std::streamsize(piece.size()));
    };
    transfer->progress = [&errand = transfer->errand, tell = scope.guard(std::move(progress)),
                          percent = std::int64_t{0}](std::int64_t come, std::int64_t all) mutable {
        if (const auto now = come * 100 / all; now > percent) {
            percent = now;
            errand.arrive([tell, now]() mutable { tell(double(now) / 100); });
        }
    };
    transfer->done = [&errand = transfer->errand, file, part, path, tell = scope.guard(std::move(done))](
                         HttpReply::Outcome outcome, int code) mutable {
        file->close();
        std::error_code failed;
        const bool      complete = outcome == HttpReply::answered && code == 200 && *file;
        if (complete) std::filesystem::rename(part, path, failed);
        if (!complete || failed) std::filesystem::remove(part, failed);
        errand.arrive([tell = std::move(tell), kept = complete && !failed]() mutable { tell(kept); });
    };
    Worker::get().start(transfer);
}

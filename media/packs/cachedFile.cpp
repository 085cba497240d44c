#include "media/packs/cachedFile.h"

#include <fcntl.h>
#include <sched.h>
#include <sys/file.h>
#include <unistd.h>
#include <cerrno>
#include <chrono>
#include <system_error>

namespace fs = std::filesystem;

namespace {

// A lock on a file. The system releases the lock when the program that holds it ends.
class FileLock {
public:
    explicit FileLock(const fs::path& path) : file(open(path.c_str(), O_CREAT | O_RDWR | O_CLOEXEC, 0666)) {
        if (file < 0) throw std::system_error(errno, std::generic_category(), "Can't write " + path.string());
        while (flock(file, LOCK_EX) != 0 && errno == EINTR) {}
    }
    FileLock(const FileLock&) = delete;
    ~FileLock() { close(file); }

private:
    const int file;
};

bool markAsUsed(const fs::path& path) {
    std::error_code missing;
    last_write_time(path, fs::file_time_type::clock::now(), missing);
    return !missing;
}

void removeUnused(const fs::path& versions) {
    const auto longAgo = fs::file_time_type::clock::now() - std::chrono::minutes(30);
    for (const auto& version : fs::directory_iterator(versions)) {
        std::error_code gone;
        if (const auto used = version.last_write_time(gone); !gone && used < longAgo) remove_all(version, gone);
    }
}

}  // namespace

fs::path cachedFile(const fs::path& versions, const std::string& digest,
                    const std::function<void(const fs::path&)>& make) {
    // On a busy machine, a program of idle priority may need very long. So other programs don't wait for its files, but
    // make their own.
    const std::string suffix = sched_getscheduler(0) == SCHED_IDLE ? ".idle" : "";
    const fs::path whole = versions / digest, fresh = versions / (digest + suffix + ".new");
    if (markAsUsed(whole)) return whole;

    create_directories(versions);
    removeUnused(versions);
    const FileLock lock(versions / (digest + suffix + ".lock"));
    if (markAsUsed(whole)) return whole;
    remove_all(fresh);  // a program that was stopped may have left this
    make(fresh);
    std::error_code failed;
    rename(fresh, whole, failed);
    if (failed) remove_all(fresh);  // another program has finished the same file first
    if (!markAsUsed(whole)) throw fs::filesystem_error("Can't keep it", whole, failed);
    return whole;
}
